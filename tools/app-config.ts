/** Prints the settings of a build: `npx tsx tools/app-config.ts US qa`. */
import { getDynamicAppConfig } from '../src/utils/environment/get-dynamic-app-config';
import { readDeploymentSettings } from './deployment-settings';

const [region, environment] = process.argv.slice(2);
if (!region || !environment) {
  console.error('Name a region and an environment, for example: US qa');
  process.exit(1);
}
const config = getDynamicAppConfig(
  region.toUpperCase(),
  environment.toLowerCase(),
  readDeploymentSettings(process.env.VELKARO_SETTINGS),
);
console.log(JSON.stringify(config, null, 2));
