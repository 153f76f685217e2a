import * as native from 'react-native';

/**
 * React Native reads the files of a component when it is first drawn. On a fresh clone they are yet
 * to be translated, which took a busy machine longer than a test may last: what nearly all screens
 * draw is read before the first test begins.
 */
const DRAWN = ['ActivityIndicator', 'Image', 'Modal', 'ScrollView', 'TextInput'] as const;

// eslint-disable-next-line jest/no-standalone-expect -- it knows which file is about to run
const isOfComponents = expect.getState().testPath?.endsWith('.tsx');
if (isOfComponents) DRAWN.forEach((name) => void native[name]);
