import { readFileSync } from 'node:fs';

import type { DeploymentSettings } from '../src/utils/environment/get-dynamic-app-config';

/**
 * The keys, hosts and ids of a real deployment, from a JSON file outside the source: by region and
 * environment ("US-prod"), in the shape of the table in `get-dynamic-app-config.ts`. What it leaves
 * out keeps the table's value.
 */
export function readDeploymentSettings(file: string | undefined): DeploymentSettings {
  if (!file) return {};
  return JSON.parse(readFileSync(file, 'utf8')) as DeploymentSettings;
}
