/*
 * Pins down when HostSystem.MailLink builds a mailto link: for one plain address, with null for a
 * list, an added query or no address.
 */
using Quellor.Engine.Window;

namespace Quellor.Engine.Tests.Window;

public class MailLinkTests
{
    /// <summary>
    /// Subject and body are escaped, so an &amp; or = in them stays text and cannot add a field
    /// such as cc.
    /// </summary>
    [Theory]
    [InlineData("help@harbour.example", "Hi", "One\nTwo", "mailto:help@harbour.example?subject=Hi&body=One%0ATwo")]
    [InlineData("help@harbour.example", "1+1 & more?", "x&cc=all@harbour.example", "mailto:help@harbour.example?subject=1%2B1%20%26%20more%3F&body=x%26cc%3Dall%40harbour.example")]
    [InlineData("help@harbour.example?bcc=all@harbour.example", "", "", null)]
    [InlineData("a@harbour.example,b@harbour.example", "", "", null)]
    [InlineData("help", "", "", null)]
    [InlineData("", "", "", null)]
    public void A_letter_goes_to_one_receiver_with_a_subject_and_a_text(string address, string subject, string body, string? link) =>
        Assert.Equal(link, HostSystem.MailLink(address, subject, body));

    [Fact]
    public void Other_links_still_open_pages_only() => Assert.False(HostSystem.OpenUrl("mailto:help@harbour.example"));
}
