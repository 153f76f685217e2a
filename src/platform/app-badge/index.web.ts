export async function setBadgeCount(count: number): Promise<void> {
  const badge = navigator as Navigator & { setAppBadge?: (count: number) => Promise<void> };
  await badge.setAppBadge?.(count).catch(() => undefined);
}
