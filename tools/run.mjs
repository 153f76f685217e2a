#!/usr/bin/env node
/**
 * `npm start`, `npm test`, `npm run bench` and `npm run gallery`. Plain Node, since on a fresh clone nothing is
 * installed yet: it installs what is missing first and then hands over to the project's tools.
 */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { findBrowser } from './browser.mjs';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const bin = (name) => join(root, 'node_modules', '.bin', name);
const SANDBOX_PORT = 4010;

const [command = 'test', ...args] = process.argv.slice(2);
const children = new Set();
for (const signal of ['SIGINT', 'SIGTERM']) {
  process.on(signal, () => {
    for (const child of children) child.kill('SIGTERM');
    process.exit(130);
  });
}

function fail(message) {
  console.error(message);
  process.exit(1);
}

/** What npm has installed is what the lock file names. Packages for other systems are left out. */
function hasPackages() {
  const read = (file) => JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
  try {
    const installed = read('node_modules/.package-lock.json');
    return Object.entries(read('package-lock.json')).every(
      ([path, { version, optional }]) =>
        path === '' || installed[path]?.version === version || (optional && !installed[path]),
    );
  } catch {
    return false;
  }
}

function installPackages() {
  if (hasPackages()) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
  });
  if (status !== 0) fail('npm could not install the packages.');
}

/** Where Debian's packages can be installed, a missing browser comes by itself. */
function prepareBrowser() {
  if (!findBrowser() && process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    const install = 'apt-get update -qq && apt-get install -y -qq chromium-headless-shell';
    spawnSync('sh', ['-c', `${install} >/dev/null`], { stdio: 'inherit' });
  }
  if (!findBrowser())
    fail('Install Chrome or Chromium, or set CHROMIUM_PATH to one: the browser tests need it.');
}

async function freePort(wanted = 0) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(freePort(0)));
    probe.listen(wanted, () => {
      const { port } = probe.address();
      probe.close(() => resolve(port));
    });
  });
}

async function start(settings) {
  const sandboxPort = await freePort(SANDBOX_PORT);
  const appPort = await freePort(8081);
  const services = process.env.VELKARO_SERVICES_URL ?? `http://localhost:${sandboxPort}`;
  const run = (file, fileArgs, env) => {
    const child = spawn(file, fileArgs, {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, ...env },
    });
    children.add(child);
    child.on('exit', (code) => {
      children.delete(child);
      for (const other of children) other.kill('SIGTERM');
      process.exitCode = code ?? 0;
    });
  };
  if (!process.env.VELKARO_SERVICES_URL) {
    run(bin('tsx'), ['sandbox/main.ts'], { SANDBOX_PORT: String(sandboxPort) });
  }
  console.log(`\n  The app:      http://localhost:${appPort}\n  Its services: ${services}\n`);
  run(bin('expo'), ['start', '--port', String(appPort)], {
    VELKARO_SERVICES_URL: services,
    ...settings,
  });
}

/** Runs one step; its output shows only when it fails, or always with `live`. */
function step(name, file, fileArgs, { env, live = false } = {}) {
  const began = Date.now();
  return new Promise((resolve) => {
    const child = spawn(file, fileArgs, {
      cwd: root,
      env: { ...process.env, FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    children.add(child);
    let output = '';
    const take = (chunk) => {
      output += chunk;
      if (live) process.stdout.write(chunk);
    };
    child.stdout.on('data', take);
    child.stderr.on('data', take);
    child.on('error', (error) => take(String(error)));
    child.on('close', (code) => {
      children.delete(child);
      const seconds = ((Date.now() - began) / 1000).toFixed(0);
      const ok = code === 0;
      console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      if (!ok && !live) console.log(output.slice(-20_000));
      resolve({ name, ok, output });
    });
  });
}

/**
 * The bundler keeps what it has built under the system's folder for temporary files, with the
 * settings of that build inside. A folder for the tests alone keeps out those of other builds.
 */
const testCache = () => {
  const folder = join(root, '.cache', 'test-build');
  mkdirSync(folder, { recursive: true });
  return folder;
};

const exportWeb = () =>
  step('web build', bin('expo'), ['export', '-p', 'web', '--output-dir', 'dist/web'], {
    env: {
      VELKARO_SERVICES_URL: `http://localhost:${SANDBOX_PORT}`,
      VELKARO_ALLOW_ENV_PICKER: '1',
      TMPDIR: testCache(),
      CI: '1',
    },
  });

const exportAndroid = () =>
  step('Android bundle', bin('expo'), ['export', '-p', 'android', '--output-dir', 'dist/android'], {
    env: { CI: '1' },
  });

/**
 * Everything that must hold before a change lands. Names after `npm test --` pick single steps, or
 * the tests in a file or folder.
 */
async function test(wanted) {
  mkdirSync(join(root, '.cache'), { recursive: true });
  const appPort = await freePort(0);
  const checks = {
    types: () => step('types', bin('tsc'), ['--noEmit', '-p', '.']),
    codegen: () => step('generated code', bin('tsx'), ['tools/codegen/index.ts', '--check']),
    lint: () => step('lint', bin('oxlint'), ['--deny-warnings']),
    format: () => step('format', bin('prettier'), ['--check', '--log-level', 'warn', '.']),
    unit: (paths) =>
      step('unit and component tests', bin('jest'), ['--ci', '--maxWorkers=4', ...paths]),
    android: exportAndroid,
    browser: async (paths) => {
      const built = await exportWeb();
      if (!built.ok) return built;
      return step('browser tests', bin('playwright'), ['test', ...paths], {
        env: { APP_PORT: String(appPort) },
      });
    },
  };
  const named = wanted.filter((name) => !checks[name]);
  const unknown = named.filter((path) => !existsSync(join(root, path)));
  if (unknown.length)
    fail(`No file, folder or step: ${unknown}. Steps are: ${Object.keys(checks).join(', ')}`);
  // Without the slash, a folder would stand for all whose names begin so.
  const paths = named.map((path) =>
    join(path, statSync(join(root, path)).isDirectory() ? '/' : ''),
  );
  const isForBrowser = (path) => path.startsWith('e2e/');
  const tests = {
    browser: paths.filter(isForBrowser),
    unit: paths.filter((path) => !isForBrowser(path)),
  };
  const picked = (name) => wanted.length === 0 || wanted.includes(name) || tests[name]?.length > 0;
  if (picked('browser')) prepareBrowser();
  const run = async (names) => {
    const results = [];
    for (const name of names) if (picked(name)) results.push(await checks[name](tests[name]));
    return results;
  };
  // Two roads side by side: the browser tests take as long as all the others together.
  const results = (
    await Promise.all([
      run(['browser']),
      run(['codegen', 'types', 'lint', 'format', 'unit', 'android']),
    ])
  ).flat();
  const failed = results.filter(({ ok }) => !ok);
  console.log(`\n${results.length - failed.length} passed, ${failed.length} failed`);
  process.exit(failed.length ? 1 : 0);
}

async function bench(wanted) {
  prepareBrowser();
  const result = await step('bench', bin('tsx'), ['bench/run.ts', ...wanted], { live: true });
  process.exit(result.ok ? 0 : 1);
}

installPackages();
if (command === 'start') await start();
else if (command === 'test') await test(args);
else if (command === 'bench') await bench(args);
else if (command === 'gallery') await start({ VELKARO_ENTRY: 'e2e/gallery/index.tsx' });
else fail(`Unknown command "${command}"`);
