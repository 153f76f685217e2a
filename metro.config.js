const { createHash } = require('node:crypto');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * In a web build the app's settings are written into a module, and Metro would go on using the one
 * that it made for other settings: another service address, region or environment.
 */
const settings = JSON.stringify(getConfig(__dirname).exp.extra);
config.cacheVersion = createHash('sha256').update(settings).digest('hex').slice(0, 16);

module.exports = config;
