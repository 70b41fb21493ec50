const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Work of the build and test tools must not set the bundler's watcher off.
const ownOutput = ['dist', '.cache', 'test-results', 'bench/empty-app'].map((folder) => {
  const path = `${__dirname}/${folder}/`.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`^${path}`);
});
config.resolver.blockList = ownOutput;

// Whatever the first screen doesn't use waits until it is used; a module that is imported for what it does,
// not for what it exports, needs an import without names.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
