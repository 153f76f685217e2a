const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

/** The framework's own settings; only its packages lie further up, with the app's. */
const config = getDefaultConfig(__dirname);
const packages = join(__dirname, '../../../node_modules');
config.watchFolders = [packages];
config.resolver.nodeModulesPaths = [packages];

module.exports = config;
