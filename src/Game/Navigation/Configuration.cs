/*
 * Carries one request to push a view or load a scene to the navigator. Instances come only from
 * the nested Builder, since the constructor is private: its setters return the builder for
 * chaining, and Build copies the gathered values into init-only properties. What isn't set keeps
 * the builder's defaults, among them the Page layer and automatic sorting.
 */
namespace Quellor.Game.Navigation;

/// <summary>What to push, or which scene to load.</summary>
public sealed class Configuration
{
    Configuration() { }

    /// <summary>The name by which views are found, popped and reported.</summary>
    public required string Name { get; init; }
    public required string TemplateName { get; init; }
    public required ContentLayer Layer { get; init; }
    public required Parameters Parameters { get; init; }
    public required TransitionType TransitionType { get; init; }
    public required bool AutoSorting { get; init; }

    public override string ToString() => Name;

    public sealed class Builder
    {
        string _name = "", _templateName = "";
        ContentLayer _layer = ContentLayer.Page;
        Parameters? _parameters;
        TransitionType _transitionType;
        bool _autoSorting = true;

        /// <param name="alsoTemplate">Most views are called like their template.</param>
        public Builder SetName(string name, bool alsoTemplate = true)
        {
            _name = name;
            // Overwrites an earlier template name, so a template called differently must be set
            // after this call, or false passed here.
            return alsoTemplate ? SetTemplateName(name) : this;
        }

        public Builder SetTemplateName(string templateName) { _templateName = templateName; return this; }
        public Builder SetLayer(ContentLayer layer) { _layer = layer; return this; }
        public Builder SetParameters(Parameters? parameters) { _parameters = parameters; return this; }
        public Builder SetTransitionType(TransitionType type) { _transitionType = type; return this; }
        public Builder SetAutoSorting(bool autoSorting) { _autoSorting = autoSorting; return this; }

        /// <summary>
        /// Null parameters are replaced from the pool here, so readers of Parameters needn't expect
        /// null.
        /// </summary>
        public Configuration Build() => new()
        {
            Name = _name,
            TemplateName = _templateName,
            Layer = _layer,
            Parameters = _parameters ?? ParametersPool.Get(),
            TransitionType = _transitionType,
            AutoSorting = _autoSorting,
        };
    }
}
