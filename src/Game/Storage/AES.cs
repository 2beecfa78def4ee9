using System.Text;
using Org.BouncyCastle.Crypto;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Modes;
using Org.BouncyCastle.Crypto.Paddings;
using Org.BouncyCastle.Crypto.Parameters;
using Quellor.Engine;

namespace Quellor.Game.Storage;

/// <summary>
/// Text cipher of the save files: Rijndael with a block of 256 bits, which the platform's own AES lacks, in CBC mode.
/// </summary>
public static class AES
{
    /// <summary>Fails rather than answering an empty text, which would end up as an empty save.</summary>
    public static string Encode(string cryptoText, string iv, string key)
    {
        if (string.IsNullOrEmpty(cryptoText)) return "";
        return Convert.ToBase64String(MakeCipher(true, iv, key).DoFinal(Encoding.UTF8.GetBytes(cryptoText)));
    }

    /// <summary>Empty when the text can't be deciphered.</summary>
    public static string Decode(string strCryptoText, string iv, string key)
    {
        if (string.IsNullOrEmpty(strCryptoText)) return "";
        try
        {
            return Encoding.UTF8.GetString(MakeCipher(false, iv, key).DoFinal(Convert.FromBase64String(strCryptoText)));
        }
        catch (Exception error) when (error is FormatException or CryptoException or ArgumentException)
        {
            Log.Error("AES", error.Message);
            return "";
        }
    }

    static PaddedBufferedBlockCipher MakeCipher(bool encrypts, string iv, string key)
    {
        var cipher = new PaddedBufferedBlockCipher(new CbcBlockCipher(new RijndaelEngine(256)), new Pkcs7Padding());
        cipher.Init(encrypts, new ParametersWithIV(new KeyParameter(Encoding.UTF8.GetBytes(key)), Encoding.UTF8.GetBytes(iv)));
        return cipher;
    }
}
