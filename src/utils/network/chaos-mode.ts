import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';

/**
 * Makes the app's own requests fail or wait at random, for as long as this run lasts, so that
 * developers see how the app recovers. Start-up loads this module when the device holds a
 * `DEBUG_CHAOS_MODE` entry: `true`, or a text with the settings' JSON.
 */
export interface ChaosModeSettings {
  /** Both rates are probabilities from 0 to 1. */
  failureRate?: number;
  addLatencyRate?: number;
  /** In ms. */
  maxLatency?: number;
}

const DEFAULTS: ChaosModeSettings = { failureRate: 0.2, addLatencyRate: 0.5, maxLatency: 6000 };
const XHR_ERROR_AFTER_MS = 200;

function readSettings(): ChaosModeSettings | null {
  const stored = WebLocalStorage.getItem(StorageKeys.DEBUG_CHAOS_MODE);
  if (!stored) return null;
  let settings: unknown;
  try {
    if (typeof stored === 'object') throw new TypeError('The settings are no text');
    settings = JSON.parse(String(stored));
  } catch (error) {
    logger.warn({ message: 'error parsing DEBUG_CHAOS_MODE settings, not enabling', error });
    return null;
  }
  if (!settings) return null;
  const isPlain = settings === true;
  logger.warn(`DEBUG_CHAOS_MODE enabled with ${isPlain ? 'default' : 'custom'} settings`);
  return isPlain ? DEFAULTS : (settings as ChaosModeSettings);
}

export const chaosModeSettings = readSettings();
export const isChaosModeEnabled = chaosModeSettings !== null;

/** What the developers' own tools ask for has to arrive. */
const getIsRequiredDevUrl = (url: string): boolean =>
  url.includes('symbolicate') || url.includes('localhost');

const logChaos = (message: string): void => console.warn(message);

type Fate = 'fail' | 'pass' | { delayMs: number };

function drawFate(
  url: string,
  { failureRate = 0, addLatencyRate = 0, maxLatency = 0 }: ChaosModeSettings,
): Fate {
  const [failure, delay] = [Math.random(), Math.random()];
  if (getIsRequiredDevUrl(url)) return 'pass';
  if (failure < failureRate) return 'fail';
  return delay < addLatencyRate ? { delayMs: Math.floor(Math.random() * maxLatency) } : 'pass';
}

function getUrl(input: RequestInfo | URL | undefined): string {
  if (input === undefined) return '';
  return typeof input === 'object' && 'url' in input ? input.url : String(input);
}

function disturbFetch(settings: ChaosModeSettings): void {
  const plainFetch = globalThis.fetch;
  globalThis.fetch = async (...args: Parameters<typeof fetch>) => {
    const url = getUrl(args[0]);
    const fate = drawFate(url, settings);
    if (fate === 'fail') {
      const message = `[ChaosMode][FETCH][Fail] for: ${url}`;
      logChaos(message);
      throw new Error(message);
    }
    if (fate !== 'pass') {
      logChaos(`[ChaosMode][FETCH][Delay] ${fate.delayMs}ms for: ${url}`);
      await new Promise((resolve) => setTimeout(resolve, fate.delayMs));
    }
    return plainFetch(...args);
  };
}

function disturbXHR(settings: ChaosModeSettings): void {
  globalThis.XMLHttpRequest = class extends globalThis.XMLHttpRequest {
    private chaosUrl = '';
    private waiting?: ReturnType<typeof setTimeout>;

    override open(method: string, url: string | URL, ...rest: unknown[]): void {
      this.chaosUrl = String(url);
      super.open(method, url, ...(rest as [boolean]));
    }

    override send(body?: Parameters<XMLHttpRequest['send']>[0]): void {
      const url = this.chaosUrl;
      const fate = drawFate(url, settings);
      if (fate === 'pass') return super.send(body);
      if (fate !== 'fail') {
        logChaos(`[ChaosMode][XHR][Delay] ${fate.delayMs}ms for: ${url}`);
        this.waiting = setTimeout(() => super.send(body), fate.delayMs);
        return undefined;
      }
      const state = { readyState: 4, status: 500, statusText: '500 Internal Server Error' };
      for (const [name, value] of Object.entries(state)) {
        // The platform's own are read-only.
        Object.defineProperty(this, name, { value, writable: true, configurable: true });
      }
      logChaos(`[ChaosMode][XHR][Fail] for: ${url}`);
      this.waiting = setTimeout(() => {
        const event = new Event('error');
        this.dispatchEvent(event);
        this.onreadystatechange?.(event);
        // What is tried again after a failure waits for the end of the request.
        this.dispatchEvent(new Event('loadend'));
      }, XHR_ERROR_AFTER_MS);
      return undefined;
    }

    /** What was given up while it waited must not be sent after all. */
    override abort(): void {
      clearTimeout(this.waiting);
      super.abort();
    }
  };
}

if (chaosModeSettings) {
  disturbFetch(chaosModeSettings);
  disturbXHR(chaosModeSettings);
}
