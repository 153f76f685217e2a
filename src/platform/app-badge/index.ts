import { setBadgeCountAsync } from 'expo-notifications';

/** The number on the app's icon; launchers without one ignore it. */
export async function setBadgeCount(count: number): Promise<void> {
  await setBadgeCountAsync(count).catch(() => false);
}
