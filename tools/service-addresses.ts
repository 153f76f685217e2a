/**
 * The addresses of the outside services when one host plays them all, as the sandbox does.
 * Without a host the app uses the addresses of its region and environment.
 */
export function serviceAddresses(host: string | undefined): Record<string, string> {
  if (!host) return {};
  const base = host.replace(/\/+$/, '');
  return {
    gateway: `${base}/gateway/graphql`,
    content: `${base}/content`,
    identity: `${base}/identity`,
    firstData: `${base}/card-processor`,
    flags: `${base}/flags`,
    flagsEvents: `${base}/flags`,
    experiments: `${base}/experiments`,
    analytics: `${base}/analytics`,
    logs: `${base}/logs`,
    marketing: `${base}/marketing`,
    deepLinks: `${base}/deep-links`,
    crashReports: `${base}/crash-reports`,
    performance: `${base}/performance`,
    pageViews: `${base}/page-views`,
    maps: `${base}/maps`,
    mapTiles: `${base}/map-tiles`,
    fraud: `${base}/fraud`,
    pageEncryption: `${base}/card-processor`,
    wallets: `${base}/wallets`,
    supportChat: `${base}/support-chat`,
  };
}
