const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Work of the build and test tools must not set the bundler's watcher off.
const ownOutput = ['dist', '.cache', 'test-results', 'bench/empty-app'].map((folder) => {
  const path = `${__dirname}/${folder}/`.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`^${path}`);
});
config.resolver.blockList = ownOutput;

module.exports = config;
