export { isLoaded as isFontLoaded, loadAsync as loadFonts } from 'expo-font';
