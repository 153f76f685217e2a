const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/**
 * In a web build the app's settings are written into a module, and Metro would go on using the one
 * that it made for other settings: another service address, region or environment. So it would with
 * the imports of an earlier rule.
 */
const settings = JSON.stringify(getConfig(__dirname).exp.extra);
const directImports = readFileSync(require.resolve('./tools/bundle/direct-imports.cjs'));
config.cacheVersion = createHash('sha256')
  .update(settings)
  .update(directImports)
  .digest('hex')
  .slice(0, 16);

/** Modules that others stand in for. */
const replacements = {
  // With the package, phones don't come to rest.
  'react-freeze': join(__dirname, 'src/platform/screen-containers/freeze'),
  // Pages for tests and measurements are bundled as the app is, with another entry: `VELKARO_ENTRY`
  // names it, from the project's folder.
  ...(process.env.VELKARO_ENTRY && { './src/shell/entry': `./${process.env.VELKARO_ENTRY}` }),
};
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, replacements[name] ?? name, platform);

/**
 * A module is read when its first use comes, not when the app starts. For this to hold for default
 * imports too, importers don't follow a variable that its module changes later; no library that the
 * app uses needs them to.
 */
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
