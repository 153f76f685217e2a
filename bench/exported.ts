import { execFile, spawn } from 'node:child_process';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

export const root = join(__dirname, '..');

/** Bundles the app, another entry of it or another project, as for production. */
export async function exportBundle(
  platform: 'web' | 'android',
  folder: string,
  {
    entry,
    project = '.',
    hasSourceMaps = false,
    ...variables
  }: {
    entry?: string;
    project?: string;
    hasSourceMaps?: boolean;
    VELKARO_SERVICES_URL?: string;
  } = {},
): Promise<void> {
  await promisify(execFile)(
    join(root, 'node_modules/.bin/expo'),
    [
      'export',
      ...['--platform', platform, '--output-dir', resolve(root, folder)],
      ...(hasSourceMaps ? ['--source-maps'] : []),
    ],
    {
      cwd: join(root, project),
      maxBuffer: Number.POSITIVE_INFINITY,
      env: { ...process.env, CI: '1', ...variables, ...(entry && { VELKARO_ENTRY: entry }) },
    },
  );
}

/** Serves an exported folder; its address is the first line that the server says. */
export async function serve(folder: string): Promise<{ url: string; stop: () => void }> {
  const server = spawn('node', ['e2e/serve.mjs', folder, '0'], { cwd: root });
  const line = await new Promise<Buffer>((resolve) => server.stdout.once('data', resolve));
  return { url: String(line).trim(), stop: () => void server.kill() };
}
