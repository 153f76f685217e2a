import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { gunzipSync, inflateSync } from 'node:zlib';

import { createClock } from './core/clock';
import { createFaults, mistakeIn, type Fault, type Faults } from './core/faults';
import type { SandboxRequest, SandboxResponse, Service, World } from './core/service';
import { serviceFactories } from './services';

/** One call that arrived at a service, kept so that tests can read what the app really sent. */
export interface ReceivedCall {
  service: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  at: number;
}

export interface Sandbox {
  url: string;
  port: number;
  world: World;
  faults: Faults;
  received(service?: string): ReceivedCall[];
  reset(): void;
  close(): Promise<void>;
}

/** The last calls are enough for any test; a sandbox left open for days must not grow. */
const KEPT_CALLS = 5000;

export async function startSandbox({ port = 0 }: { port?: number } = {}): Promise<Sandbox> {
  const world: World = { clock: createClock() };
  const faults = createFaults();
  let calls: ReceivedCall[] = [];
  const services = new Map<string, Service>(
    Object.entries(serviceFactories).map(([name, create]) => [name, create(world)]),
  );

  const reset = () => {
    calls = [];
    faults.clear();
    world.clock.reset();
    for (const service of services.values()) service.reset();
  };

  const control = async (request: SandboxRequest): Promise<SandboxResponse> => {
    const [, command = '', ...rest] = request.path.split('/');
    if (request.body && request.json() === undefined) {
      return { status: 400, body: { error: 'The body isn’t JSON' } };
    }
    switch (command) {
      case 'received': {
        const service = request.query.get('service');
        return { body: calls.filter((call) => !service || call.service === service) };
      }
      case 'faults': {
        const fault = request.json<Partial<Fault>>() ?? {};
        const mistake = mistakeIn(fault, [...services.keys()]);
        if (mistake) return { status: 400, body: { error: mistake } };
        if (fault.mode) faults.add(fault as Fault);
        else faults.clear(fault.service);
        return { status: 204 };
      }
      case 'clock':
        world.clock.advance(request.json<{ advanceMs: number }>()?.advanceMs ?? 0);
        return { body: { now: world.clock.now().toISOString() } };
      case 'reset':
        reset();
        return { status: 204 };
      default: {
        const service = services.get(command);
        if (!service?.control) return { status: 404, body: { error: `No control "${command}"` } };
        return service.control({ ...request, path: `/${rest.join('/')}` });
      }
    }
  };

  const server = createServer((incoming, outgoing) => {
    answer(incoming, outgoing).catch((error: unknown) => {
      console.error('[sandbox]', incoming.method, incoming.url, error);
      send(outgoing, { status: 500, body: { error: String(error) } });
    });
  });

  async function answer(incoming: IncomingMessage, outgoing: ServerResponse) {
    if (incoming.method === 'OPTIONS') return send(outgoing, { status: 204 });
    const request = await readRequest(incoming);
    const [, name = '', ...rest] = request.path.split('/');
    const below = { ...request, path: `/${rest.join('/')}`, baseUrl: `${request.baseUrl}/${name}` };
    if (name === '__control') return send(outgoing, await control(below));

    const service = services.get(name);
    if (!service) return send(outgoing, { status: 404, body: { error: `No service "${name}"` } });

    const fault = faults.take(name, `${incoming.url ?? ''} ${request.body}`);
    if (fault?.mode === 'absent') return void incoming.socket.destroy();
    calls.push({
      service: name,
      method: below.method,
      path: below.path,
      query: Object.fromEntries(below.query),
      headers: below.headers,
      body: below.json() ?? below.body,
      at: Date.now(),
    });
    if (calls.length > KEPT_CALLS) calls = calls.slice(-KEPT_CALLS);

    if (fault?.delayMs) await wait(fault.delayMs);
    if (fault?.mode === 'error')
      return send(outgoing, {
        status: fault.status ?? 500,
        body: fault.body ?? { error: 'Told to fail' },
      });
    if (fault?.mode === 'nonsense') return send(outgoing, { body: '<html>proxy' });

    const response = await service.handle(below);
    if (fault?.mode === 'cut') return cutOff(outgoing, response);
    send(outgoing, response);
  }

  const actualPort = await listen(server, port);
  return {
    url: `http://localhost:${actualPort}`,
    port: actualPort,
    world,
    faults,
    received: (service) => calls.filter((call) => !service || call.service === service),
    reset,
    close: () =>
      new Promise((resolve) => {
        server.closeAllConnections();
        server.close(() => resolve());
      }),
  };
}

function listen(server: Server, port: number): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve((server.address() as AddressInfo).port));
  });
}

async function readRequest(incoming: IncomingMessage): Promise<SandboxRequest> {
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk as Buffer);
  const url = new URL(incoming.url ?? '/', `http://${incoming.headers.host ?? 'localhost'}`);
  const body = decode(Buffer.concat(chunks), incoming.headers['content-encoding']);
  return {
    method: incoming.method ?? 'GET',
    path: url.pathname,
    query: url.searchParams,
    headers: Object.fromEntries(
      Object.entries(incoming.headers).map(([name, value]) => [name, String(value)]),
    ),
    body,
    json: <T>() => {
      try {
        return JSON.parse(body) as T;
      } catch {
        return undefined;
      }
    },
    baseUrl: url.origin,
  };
}

function decode(body: Buffer, encoding: string | undefined): string {
  if (encoding === 'gzip') return gunzipSync(body).toString('utf8');
  if (encoding === 'deflate') return inflateSync(body).toString('utf8');
  return body.toString('utf8');
}

function payload({ body }: SandboxResponse): { data: string | Buffer; type: string } {
  if (body === undefined) return { data: '', type: 'text/plain' };
  if (typeof body === 'string') return { data: body, type: 'text/plain; charset=utf-8' };
  if (Buffer.isBuffer(body)) return { data: body, type: 'application/octet-stream' };
  return { data: JSON.stringify(body), type: 'application/json; charset=utf-8' };
}

/** Any page may call the sandbox, as the real services let the app's own builds call them. */
function head(outgoing: ServerResponse, response: SandboxResponse, type: string) {
  outgoing.writeHead(response.status ?? 200, {
    'access-control-allow-origin': '*',
    'access-control-allow-headers': '*, authorization',
    'access-control-allow-methods': '*',
    'access-control-expose-headers': '*',
    'access-control-max-age': '600',
    'content-type': type,
    ...response.headers,
  });
}

function send(outgoing: ServerResponse, response: SandboxResponse) {
  if (outgoing.headersSent) return void outgoing.destroy();
  if (response.body instanceof Readable) return sendStream(outgoing, response, response.body);
  const { data, type } = payload(response);
  head(outgoing, response, type);
  outgoing.end(data);
}

function sendStream(outgoing: ServerResponse, response: SandboxResponse, stream: Readable) {
  head(outgoing, response, 'text/event-stream');
  outgoing.on('close', () => stream.destroy());
  stream.pipe(outgoing);
}

function cutOff(outgoing: ServerResponse, response: SandboxResponse) {
  if (response.body instanceof Readable) return void outgoing.destroy();
  const { data, type } = payload(response);
  const whole = Buffer.from(data);
  head(
    outgoing,
    { ...response, headers: { ...response.headers, 'content-length': String(whole.length) } },
    type,
  );
  outgoing.write(whole.subarray(0, Math.floor(whole.length / 2)), () => outgoing.destroy());
}
