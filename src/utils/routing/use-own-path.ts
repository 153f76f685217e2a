import { useLocalSearchParams } from 'expo-router';

/**
 * The path that a screen without a route of its own was opened with. The app's current path is that
 * of whatever lies over it by now.
 */
export function useOwnPath(): string {
  const { 'not-found': segments } = useLocalSearchParams<{ 'not-found'?: string[] }>();
  return `/${[segments ?? []].flat().join('/')}`;
}
