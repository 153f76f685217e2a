import type { CreateService } from './core/service';
import { createCrashReportsService } from './services/crash-reports';
import { createFlagsService } from './services/flags';
import { createIdentityService } from './services/identity';
import { createLogsService } from './services/logs';

/** The outside services that the sandbox plays, each under its name as base path. */
export const serviceFactories: Record<string, CreateService> = {
  'crash-reports': createCrashReportsService,
  flags: createFlagsService,
  identity: createIdentityService,
  logs: createLogsService,
};
