import { createDeliveryQueue, post, type DeliveryQueue } from '@/platform/delivery';
import { toSafeRecord } from '@/platform/delivery/redact';

/** The log service's intake for browsers and phones, site US1. */
const SITE_ADDRESSES: Record<string, string> = {
  US1: 'https://browser-intake-datadoghq.com',
};

export type LogStatus = 'debug' | 'info' | 'warn' | 'error';

export interface LogShippingConfig {
  clientToken: string;
  applicationId: string;
  env: string;
  service: string;
  site: string;
  sessionSampleRate: number;
  /** Another address than the site's own. */
  address?: string;
  /** May change an error's stack trace before it leaves. */
  errorEventMapper?: (stack: string) => string;
}

interface ViewEvent {
  type: 'view';
  date: number;
  view: { id: string; name: string; time_spent: number };
  context: Record<string, unknown>;
}

interface OpenView {
  name: string;
  context: Record<string, unknown>;
  startedAt: number;
}

/**
 * Logs and screen views over the service's web intake. The vendor's native package would also
 * watch presses, resources and native crashes by itself; this layer reports what it is given.
 */
class LogShipping {
  private attributes: Record<string, unknown> = {};
  private config: LogShippingConfig | undefined;
  private logs: DeliveryQueue<Record<string, unknown>> | undefined;
  private events: DeliveryQueue<ViewEvent> | undefined;
  private openViews = new Map<string, OpenView>();

  initialize(config: LogShippingConfig): Promise<void> {
    if (!config.clientToken) throw new Error('No client token for the log service');
    const base = config.address ?? SITE_ADDRESSES[config.site];
    if (!base) throw new Error(`No intake for the site ${config.site}`);
    const query = `ddsource=react-native&dd-api-key=${encodeURIComponent(config.clientToken)}`;
    this.config = config;
    this.logs = createDeliveryQueue({
      deliver: async (batch) => void (await post(`${base}/api/v2/logs?${query}`, batch)),
    });
    this.events = createDeliveryQueue({
      deliver: async (batch) => {
        const lines = batch.map((event) => JSON.stringify(event)).join('\n');
        await post(`${base}/api/v2/rum?${query}`, lines, { 'content-type': 'text/plain' });
      },
    });
    return Promise.resolve();
  }

  addAttribute(name: string, value: unknown) {
    this.attributes = { ...this.attributes, [name]: value };
  }

  log(status: LogStatus, message: string, context: Record<string, unknown> = {}) {
    if (!this.config || !this.logs) return;
    const { env, service, errorEventMapper } = this.config;
    const error = context.error as { stack?: unknown } | undefined;
    const mapped =
      errorEventMapper && typeof error?.stack === 'string'
        ? { ...context, error: { ...error, stack: errorEventMapper(error.stack) } }
        : context;
    this.logs.add({
      ...toSafeRecord({ ...this.attributes, ...mapped, message }),
      status,
      service,
      ddtags: `env:${env}`,
      date: Date.now(),
    });
    // What led to an error often ends the run: its records leave at once.
    if (status === 'error') void this.logs.flush();
  }

  startView(key: string, name: string, context: Record<string, unknown>, startedAt = Date.now()) {
    this.openViews.set(key, { name, context, startedAt });
  }

  stopView(key: string, context: Record<string, unknown> = {}, stoppedAt = Date.now()) {
    const view = this.openViews.get(key);
    if (!view) return;
    this.openViews.delete(key);
    this.events?.add({
      type: 'view',
      date: view.startedAt,
      // The intake counts a view's time in nanoseconds.
      view: { id: key, name: view.name, time_spent: (stoppedAt - view.startedAt) * 1e6 },
      context: toSafeRecord({ ...this.attributes, ...view.context, ...context }),
    });
  }
}

export const logShipping = new LogShipping();
