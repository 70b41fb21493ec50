// Whatever compiles the app reads this file. With the framework's own fetch, an answer that breaks off on an
// Android phone looks like a whole one; this keeps React Native's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at import(); Jest needs plain modules there.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
