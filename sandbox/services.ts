import type { CreateService } from './core/service';

/** The outside services that the sandbox plays, each under its name as base path. */
export const serviceFactories: Record<string, CreateService> = {};
