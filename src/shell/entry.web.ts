// In the browser the app is a file of its own: it is on its way while the framework's modules run.
// The first two make that possible.
import '@expo/metro-runtime';
import 'expo';
import './load-run';
import '@/platform/keyboard/press-by-key';
import 'react-native';
import 'react-dom/client';
import 'expo-router/build/ExpoRoot';
