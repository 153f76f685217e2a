import { Linking } from 'react-native';

/** The link that opened the app, if one did. */
export const getInitialLink = (): Promise<string | null> => Linking.getInitialURL();

/** Hears links that are opened while the app runs. */
export function subscribeToLinks(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
