// Whatever compiles the app reads this file. With the framework's own fetch, an answer that breaks off on an
// Android phone looks like a whole one; this keeps React Native's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/**
 * Of a table of files, a phone reads each when it is first needed: a picture that is drawn, the texts of a
 * screen. A browser would have to fetch more code for that.
 */
const laterFiles = ({ types }) => ({
  visitor: {
    ObjectProperty(property, { file }) {
      if (file.opts.caller?.platform === 'web') return;
      const { key, value, computed } = property.node;
      const isRequired = types.isCallExpression(value) && value.callee.name === 'require';
      if (!isRequired || !/\.(png|jpg|json)$/.test(value.arguments[0]?.value)) return;
      const body = types.blockStatement([types.returnStatement(value)]);
      property.replaceWith(types.objectMethod('get', key, [], body, computed));
    },
  },
});

/**
 * A phone runs a module when the app first uses something of it. Without this, the bundler does so for named
 * imports only. Any other import would run its module at once, and through the index of a library all of it.
 */
const laterModules = ({ types, template }) => {
  const load = template.statement('const NAME = LOADER(SOURCE);');
  // Functions of the bundler's own, whose calls it moves to where their result is used.
  const loaderOf = ({ type, imported, local }) => {
    if (type.endsWith('NamespaceSpecifier')) return '_$$_IMPORT_ALL';
    const isDefault = type === 'ImportDefaultSpecifier' || (imported ?? local).name === 'default';
    return isDefault ? '_$$_IMPORT_DEFAULT' : undefined;
  };

  const change = (statement) => {
    const { source, specifiers = [] } = statement.node;
    const named = specifiers.filter((specifier) => !loaderOf(specifier));
    if (!source || named.length === specifiers.length) return;
    const loads = specifiers.flatMap((specifier) => {
      const { local, exported } = specifier;
      const LOADER = loaderOf(specifier);
      if (!LOADER) return [];
      const NAME = exported ? statement.scope.generateUidIdentifier(exported.name) : local;
      const loading = load({ NAME, LOADER, SOURCE: source });
      if (!exported) return [loading];
      const again = types.exportSpecifier(NAME, exported);
      return [loading, types.exportNamedDeclaration(null, [again])];
    });
    const rest = named.length > 0 ? [{ ...statement.node, specifiers: named }] : [];
    statement.replaceWithMultiple([...loads, ...rest]);
  };
  return {
    visitor: {
      Program: {
        exit(program, { file }) {
          const { caller } = file.opts;
          if (!caller?.supportsStaticESM || caller.platform === 'web') return;
          program.get('body').forEach(change);
          program.scope.crawl();
        },
      },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [laterFiles, laterModules],
    env: {
      test: {
        // Tests run what a phone's engine does.
        presets: [['babel-preset-expo', { unstable_transformProfile: 'hermes-stable' }]],
        // The bundler splits the app at import(); Jest needs plain modules there.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
