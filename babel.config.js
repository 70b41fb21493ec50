module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at import(); Jest needs plain modules there.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
