const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.watchFolders = [`${__dirname}/../../node_modules`];

module.exports = config;
