import { request, type IncomingMessage } from 'node:http';

/**
 * A fetch that really goes out, for tests that talk to a server on this machine: the phone's own is
 * not there under Jest. It fails with the phone's words.
 */
export const realFetch = ((address: string, init: RequestInit = {}) =>
  new Promise<Response>((resolve, reject) => {
    const outgoing = request(address, {
      method: init.method ?? 'GET',
      headers: init.headers as Record<string, string>,
      agent: false,
    });
    outgoing.on('response', (incoming) => resolve(toResponse(incoming)));
    outgoing.on('error', (error) => reject(new Error(`fetch failed: ${error.message}`)));
    init.signal?.addEventListener('abort', () => outgoing.destroy(new Error('aborted')));
    outgoing.end(init.body as string | undefined);
  })) as typeof fetch;

function toResponse(incoming: IncomingMessage): Response {
  const text = async () => {
    let body = '';
    try {
      for await (const chunk of incoming.setEncoding('utf8')) body += chunk as string;
    } catch {
      // Of an answer that is cut off, the phone's gives what has come, as if that were all.
    }
    return body;
  };
  const status = incoming.statusCode ?? 0;
  const headers = new Map(
    Object.entries(incoming.headers).map(([name, value]) => [name, String(value)]),
  );
  return {
    status,
    statusText: incoming.statusMessage ?? '',
    ok: status >= 200 && status < 300,
    headers: { get: (name: string) => headers.get(name.toLowerCase()) ?? null },
    text,
    json: async () => JSON.parse(await text()) as unknown,
  } as unknown as Response;
}
