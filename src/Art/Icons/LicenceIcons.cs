namespace Quellor.Art.Icons;

using static Theme;

/// <summary>The waters that a licence opens, from the puddle on.</summary>
public static class LicenceIcons
{
    static readonly SKColor Water = Tint.Hex("#6DB9D6"), Deep = Tint.Hex("#3E6E9E");

    static readonly Icon Puddle = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#F3D9A8"));
        s.Cut("M-.74 .42C-.7 .2 .62 .14 .74 .4C.8 .66 .3 .76 -.06 .74C-.44 .76 -.78 .64 -.74 .42Z", Water, shadow: 0.03f);
        s.Cut("M-.34 -.68L.1 -.68L.12 .04C.36 .06 .56 .18 .54 .44L-.36 .44Z", Coral);
        s.Line("M-.3 -.5L.08 -.5", Cloud, 0.09f);
        s.Line("M-.62 .1L-.74 -.08M.7 .14L.8 -.02", Water, 0.09f);
    });
    static readonly Icon Pond = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#A9CF86"));
        s.Cut("M-.78 .1C-.7 -.3 .66 -.34 .78 .06C.84 .5 .4 .64 0 .62C-.44 .66 -.84 .5 -.78 .1Z", Water, shadow: 0.03f);
        s.Cut("M-.52 .2C-.5 0 .08 -.02 .12 .2L-.14 .22L.08 .36C-.1 .48 -.52 .44 -.52 .2Z", Leaf.Sink(0.1f), shadow: 0.05f);
        s.Star(0.3f, -0.02f, 0.34f, 0.17f, 7, Rose.Lift(0.3f), shadow: 0.05f);
        s.Dot(0.3f, -0.02f, 0.1f, Honey);
        s.Line("M-.56 -.28L-.6 -.74M-.4 -.32L-.36 -.62", Wood, 0.08f);
    });
    static readonly Icon River = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#BBD88E"));
        s.Line("M-.02 -.7C.46 -.42 -.46 -.14 .06 .2C.36 .42 .14 .56 .08 .7", Water, 0.42f);
        s.Cut("M-.72 .26C-.5 -.24 .52 -.24 .74 .26L.5 .26C.34 .02 -.3 .02 -.48 .26Z", Wood);
        s.Line("M-.5 .02L-.5 -.2M0 -.12L0 -.34M.5 .02L.5 -.2M-.56 -.16C-.2 -.4 .2 -.4 .56 -.16", Wood.Sink(0.15f), 0.07f);
    });
    static readonly Icon Coast = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#FFDDB0"));
        s.Cut("M-.9 .34C-.5 .22 .5 .26 .9 .34C.7 .78 .34 .92 0 .94C-.34 .92 -.7 .78 -.9 .34Z", Teal.Lift(0.2f), shadow: 0.03f);
        s.Cut("M-.5 .5C-.4 .2 .4 .18 .52 .5Z", Steel.Sink(0.1f), shadow: 0.04f);
        s.Cut("M-.2 .28L-.13 -.42L.13 -.42L.2 .28Z", Cloud);
        s.Flat("M-.18 .06L-.16 -.12L.16 -.12L.18 .06Z", Coral);
        s.Cut("M-.18 -.4L-.12 -.66L.12 -.66L.18 -.4Z", Honey, shadow: 0.03f);
        s.Cut("M-.2 -.62L0 -.84L.2 -.62Z", Coral, shadow: 0.03f);
        s.Flat("M.2 -.58L.74 -.72L.74 -.34L.2 -.46Z", Honey.Lift(0.4f).Fade(0.7f));
    });
    static readonly Icon Ocean = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#BFE3EA"));
        s.Cut("M-.12 .5C-.04 .1 -.06 -.12 -.14 -.24C-.5 -.18 -.72 -.36 -.74 -.6C-.4 -.66 -.1 -.56 0 -.36C.1 -.56 .4 -.66 .74 -.6C.72 -.36 .5 -.18 .14 -.24C.06 -.12 .04 .1 .12 .5Z", Deep);
        s.Cut("M-.88 .38C-.66 .2 -.46 .2 -.24 .36C0 .52 .22 .5 .44 .34C.62 .22 .76 .24 .88 .36C.7 .78 .34 .94 0 .94C-.34 .94 -.7 .78 -.88 .38Z", Blue, shadow: 0.04f);
    });
    static readonly Icon Letter = new(s =>
    {
        s.Disc(0, 0, 0.96f, Tint.Hex("#8D78C4"));
        s.Box(-0.66f, -0.4f, 0.66f, 0.46f, 0.08f, Cloud);
        s.Line("M-.62 -.34L0 .12L.62 -.34", PaperEdge, 0.07f);
        s.Cut("M0 -.14C.3 -.14 .36 .14 .3 .28L.12 .4L-.12 .4L-.3 .28C-.36 .14 -.3 -.14 0 -.14Z", Coral, shadow: 0.05f);
        s.Line("M0 .32L0 0M-.04 .32L-.16 .04M.04 .32L.16 .04", Coral.Lift(0.4f), 0.05f);
    });

    /// <summary>In the order of the licence's grades.</summary>
    public static readonly IReadOnlyList<Icon> All = [Puddle, Pond, River, Coast, Ocean, Letter];
}
