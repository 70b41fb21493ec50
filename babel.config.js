// Whatever compiles the app reads this file. With the framework's own fetch, an answer that breaks off on an
// Android phone looks like a whole one; this keeps React Native's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

/**
 * Of a table of pictures, a phone looks each up when it is drawn, and not the whole table at once. A browser
 * would have to fetch more code for that.
 */
const laterPictures = ({ types }) => ({
  visitor: {
    ObjectProperty(property, { file }) {
      if (file.opts.caller?.platform === 'web') return;
      const { key, value, computed } = property.node;
      const isRequired = types.isCallExpression(value) && value.callee.name === 'require';
      if (!isRequired || !/\.(png|jpg)$/.test(value.arguments[0]?.value)) return;
      const body = types.blockStatement([types.returnStatement(value)]);
      property.replaceWith(types.objectMethod('get', key, [], body, computed));
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [laterPictures],
    env: {
      test: {
        // Tests run what a phone's engine does, and animations on no thread of their own.
        presets: [
          ['babel-preset-expo', { unstable_transformProfile: 'hermes-stable', reanimated: false }],
        ],
        // The bundler splits the app at import(); Jest needs plain modules there.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    },
  };
};
