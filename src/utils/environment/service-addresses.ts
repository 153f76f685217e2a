import { getConfigValue } from './get-config-value';

/** Outside services whose address a build may set, to reach a stand-in in place of the real one. */
export type OutsideService =
  | 'gateway'
  | 'content'
  | 'identity'
  | 'firstData'
  | 'flags'
  | 'flagsEvents'
  | 'experiments'
  | 'analytics'
  | 'logs'
  | 'marketing'
  | 'deepLinks'
  | 'crashReports'
  | 'performance'
  | 'pageViews'
  | 'maps'
  | 'mapTiles'
  | 'fraud'
  | 'pageEncryption'
  | 'wallets'
  | 'supportChat';

/** The address that this build sets for a service, or undefined: then the service's own applies. */
export function getServiceAddress(service: OutsideService): string | undefined {
  const addresses = getConfigValue({ key: 'serviceAddresses', defaultValue: {} });
  return (addresses as Record<string, string>)[service] || undefined;
}
