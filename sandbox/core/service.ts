import type { Clock } from './clock';

/** What a stand-in service gets to see of one call. `path` starts below the service's own base. */
export interface SandboxRequest {
  method: string;
  path: string;
  query: URLSearchParams;
  headers: Record<string, string>;
  /** The body as text; `json()` reads it as JSON and gives undefined when it is none. */
  body: string;
  json<T = unknown>(): T | undefined;
  /** Address under which the caller reached this service, for links back to it. */
  baseUrl: string;
}

export interface SandboxResponse {
  status?: number;
  headers?: Record<string, string>;
  /** Objects go out as JSON, texts, buffers and streams (of events) as they are. */
  body?: unknown;
}

export interface Service {
  handle(request: SandboxRequest): Promise<SandboxResponse> | SandboxResponse;
  /** Answers `/__control/<service>/…`, for what tests must set or play (a till, a flag). */
  control?(request: SandboxRequest): Promise<SandboxResponse> | SandboxResponse;
  /** Puts the service back to a fresh start. */
  reset(): void;
}

/** What all services share, so that an order paid here earns points there. */
export interface World {
  clock: Clock;
}

export type CreateService = (world: World) => Service;
