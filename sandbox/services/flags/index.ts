/*
 * Serves flag values computed from a phone's context, either as one answer or as a stream that
 * stays open. Values that tests set through control are kept in one shared object and override the
 * computed ones. Each control or reset raises the version and sends every open stream a complete
 * new set, evaluated for that stream's own context.
 */
import { PassThrough } from 'node:stream';

import { buildFlagValues } from '../../../src/state/launchdarkly/build-flag-values';
import { getDynamicAppConfig } from '../../../src/utils/environment/get-dynamic-app-config';
import { findRestaurant } from '../../brand/restaurants';
import type { CreateService, SandboxResponse } from '../../core/service';

interface Context {
  country?: string;
  storeNumber?: string;
}

interface Listener {
  context: Context;
  stream: PassThrough;
}

/**
 * The flag service as phones use it: all flags for a context, a stream of changes, and an intake of
 * events. Tests set flags with `POST /__control/flags {key: value}`; null for a key is a value too.
 */
export const createFlagsService: CreateService = () => {
  let set: Record<string, unknown> = {};
  let version = 1;
  const listeners = new Set<Listener>();

  // A context without a country counts as US; only CA switches. The test's values are spread last,
  // so they beat everything above them, null included.
  const evaluate = ({ country, storeNumber }: Context) => {
    const isUS = country !== 'CA';
    const values = {
      ...buildFlagValues({
        isUS,
        isCA: !isUS,
        isPayPalSupported: isUS,
        isVenmoSupported: isUS,
        contentProjectId: getDynamicAppConfig(isUS ? 'US' : 'CA', 'dev').contentProjectId,
      }),
      // There is something to show for these.
      'enable-nutrition-explorer-allergens': true,
      'show-marquell-seasonal-promo': isUS,
      // Menus move over one restaurant at a time.
      'enable-one-menu': Boolean(findRestaurant(storeNumber)?.isOneMenu),
      ...set,
    };
    return Object.fromEntries(
      Object.entries(values).map(([key, value]) => [
        key,
        { value, version, flagVersion: version, variation: 0, trackEvents: false },
      ]),
    );
  };

  // The blank line ends a server-sent event; without it the client would keep waiting for more.
  const put = ({ stream, context }: Listener) =>
    stream.write(`event: put\ndata: ${JSON.stringify(evaluate(context))}\n\n`);

  // The version rises before anything is written, so the new values never go out under the old
  // number. A reset also counts up and doesn't return to 1.
  const announce = () => {
    version += 1;
    listeners.forEach(put);
  };

  const openStream = (context: Context): SandboxResponse => {
    const stream = new PassThrough();
    const listener = { context, stream };
    listeners.add(listener);
    // Drops the listener once its stream closes, so that later changes aren't written to it.
    stream.on('close', () => listeners.delete(listener));
    // The first set goes out at once; otherwise a phone would have no values until a test changed
    // something.
    put(listener);
    return { body: stream };
  };

  return {
    handle({ path, headers }) {
      if (!headers.authorization?.startsWith('mob-')) {
        return { status: 401, body: { message: 'Not a mobile key' } };
      }
      if (path === '/mobile') return { status: 202 };
      // Both paths carry the context as unpadded base64url, which the character class covers. With
      // no match the empty array leaves encoded undefined, and that leads to the 404.
      const [, encoded] = /^\/(?:msdk\/evalx\/contexts|meval)\/([\w-]+)$/.exec(path) ?? [];
      if (!encoded) return { status: 404, body: { message: `No ${path}` } };
      const context = readContext(encoded);
      if (!context) return { status: 400, body: { message: 'The context can not be read' } };
      return path.startsWith('/meval/') ? openStream(context) : { body: evaluate(context) };
    },
    control(request) {
      set = { ...set, ...request.json<Record<string, unknown>>() };
      announce();
      return { status: 204 };
    },
    reset() {
      set = {};
      announce();
    },
  };
};

/**
 * Broken JSON gives undefined, which the caller answers with 400, as it does for a context of
 * null. The fields themselves aren't checked.
 */
function readContext(encoded: string): Context | undefined {
  try {
    return JSON.parse(Buffer.from(encoded, 'base64url').toString('utf8')) as Context;
  } catch {
    return undefined;
  }
}
