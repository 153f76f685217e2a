#!/usr/bin/env node
/**
 * Cuts the app's fonts down to the letters and glyphs that it draws, since every start waits for
 * them. Run it after changing a font or adding an icon glyph: `node tools/subset-fonts.mjs`.
 */
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const fonts = join(root, 'src/ruv/themes/zu/fonts');
const icons = join(root, 'src/ruv/themes/shared/icons');

/** English and French, prices, and the marks that texts use. */
const range = (from, to) =>
  Array.from({ length: to - from + 1 }, (_, at) => String.fromCodePoint(from + at)).join('');
const LETTERS = `${range(0x20, 0x7e)}${range(0xa0, 0x17f)}–—‘’“”„†•…‰‹›€™−≤≥�`;

const faces = [
  ['@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf', 'TesselRegular.ttf'],
  ['@expo-google-fonts/fredoka/700Bold/Fredoka_700Bold.ttf', 'TesselBold.ttf'],
  ['@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf', 'TesselRegularSans.ttf'],
  ['@expo-google-fonts/chewy/400Regular/Chewy_400Regular.ttf', 'Reefton.otf'],
];

const cut = async (file, letters) =>
  subsetFont(readFileSync(file), letters, { targetFormat: 'sfnt' });

for (const [source, target] of faces) {
  writeFileSync(join(fonts, target), await cut(require.resolve(source), LETTERS));
}
copyFileSync(
  join(dirname(require.resolve('@expo-google-fonts/fredoka/package.json')), 'LICENSE_FONT'),
  join(fonts, 'LICENSE-headlines'),
);
copyFileSync(
  join(dirname(require.resolve('@expo-google-fonts/rubik/package.json')), 'LICENSE_FONT'),
  join(fonts, 'LICENSE-text'),
);
copyFileSync(
  join(dirname(require.resolve('@expo-google-fonts/chewy/package.json')), 'LICENSE_FONT'),
  join(fonts, 'LICENSE-takeover'),
);

const vendor = join(
  dirname(require.resolve('@expo/vector-icons/package.json')),
  'build/vendor/react-native-vector-icons',
);
const glyphMap = JSON.parse(readFileSync(join(vendor, 'glyphmaps/MaterialIcons.json'), 'utf8'));
const source = readFileSync(join(icons, 'font-glyphs.ts'), 'utf8');
const names = [...source.matchAll(/^ {2}'?([a-z-]+)'?: /gm)].map(([, name]) => name);
const codes = names.map((name) => [name, glyphMap[name]]);
const missing = codes.filter(([, code]) => !code).map(([name]) => name);
if (missing.length) throw new Error(`The icon font has no glyph ${missing.join(', ')}`);
const letters = codes.map(([, code]) => String.fromCodePoint(code)).join('');
writeFileSync(
  join(icons, 'MaterialIcons.ttf'),
  await cut(join(vendor, 'Fonts/MaterialIcons.ttf'), letters),
);
