using Quellor.Wire;

namespace Quellor.Game.Server;

/// <summary>The account on this device. Texts are empty, never null, while there is none.</summary>
public interface IAuthenticationRepository
{
    string BundleId { get; }
    DeviceType Device { get; }
    SocialCredentialType SocialCredentialType { get; set; }
    string SocialUserId { get; set; }
    string SocialName { get; set; }

    /// <summary>Names the account on the server; the only key that a guest has to it.</summary>
    string VeskoId { get; set; }
    string OrrinId { get; set; }
    string Username { get; set; }
    string Nickname { get; set; }
    string CountryCode { get; }
    int AvatarIndex { get; set; }

    /// <summary>Whether the player has agreed to the terms since the game was started.</summary>
    bool Checked { get; set; }
    DateTime CreateDate { get; set; }
    string ChatGroupName { get; set; }
    string Version { get; }

    /// <summary>A guest whom the player has left for a linked account: this device holds the only key. Outlives <see cref="Delete"/>.</summary>
    string KeptGuest { get; set; }

    void Save();

    /// <summary>Forgets the account and its tokens.</summary>
    void Delete();

    bool HasAuthKey();
}
