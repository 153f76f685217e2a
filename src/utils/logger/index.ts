import { appVersion, binaryRuntimeAppVersionWithBuildNumber } from '@/platform/app-info';
import { updateId } from '@/platform/app-info/update';
import { toSafeRecord } from '@/platform/delivery/redact';
import { dataDogLogger } from '@/utils/datadog';
import {
  appStartId,
  brand,
  env,
  getCurrentCommitHash,
  minDevLogLevel,
  region,
  setApiKeyLogger,
  TOVAREnv,
} from '@/utils/environment';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { LogLevel } from './log-level';
import {
  deviceIdMiddleware,
  ErrorCategory,
  errorCategoryMiddleware,
  uuidScrubberMiddleware,
  type LogRecord,
  type Middleware,
} from './middleware';
import { setLoggerSink, type LevelName } from './no-circular-logger';

export { LogLevel };
export { deviceIdMiddleware, ErrorCategory, errorCategoryMiddleware, uuidScrubberMiddleware };

type Input = string | Error | LogRecord | unknown;

interface LogOptions {
  /** The log service gets the record, but a developer's console leaves it out. */
  isQuiet?: boolean;
}

type LogFunction = (input: Input, options?: LogOptions) => void;

export type LoggerObject = Record<LevelName, LogFunction> &
  Record<Uppercase<LevelName>, LogLevel> &
  Record<'group' | 'groupCollapsed' | 'groupEnd', () => void>;

const EVENT_BY_LEVEL: Record<LevelName, EventName> = {
  trace: EventName.LOGGER_TRACE,
  debug: EventName.LOGGER_DEBUG,
  info: EventName.LOGGER_INFO,
  warn: EventName.LOGGER_WARN,
  error: EventName.LOGGER_ERROR,
  fatal: EventName.LOGGER_FATAL,
};

export const loggerBaseFields = {
  brand: brand(),
  platform: 'android',
  region,
  stage: env(),
  appStartId,
  userId: undefined as string | undefined,
  buildInfo: {
    updateId,
    commitHash: getCurrentCommitHash(),
    binaryRuntimeVersion: binaryRuntimeAppVersionWithBuildNumber,
    appVersion,
  },
};

let loggingContext: LogRecord = {};

/** Fields that every later record carries; a later value replaces an earlier one. */
export function addLoggingContext(fields: LogRecord): void {
  loggingContext = { ...loggingContext, ...fields };
}

const loggingContextMiddleware: Middleware = (record) => ({ ...record, ...loggingContext });

function toRecord(input: Input): LogRecord {
  if (input instanceof Error) return { error: input };
  if (typeof input === 'object' && input !== null) return { ...input };
  return { message: input };
}

function echo(name: LevelName, input: Input) {
  const print = {
    trace: console.debug,
    debug: console.debug,
    info: console.info,
    warn: console.warn,
  };
  const { message, ...fields } = toSafeRecord(toRecord(input));
  // Expo's terminal takes what follows a stack for part of its last address, and builds the app anew.
  const { error } = fields as { error?: { stack?: string } };
  if (error?.stack) error.stack += '\n';
  (print[name as keyof typeof print] ?? console.error)(message, fields);
}

export function Logger(
  baseFields: LogRecord,
  extraFields: LogRecord,
  {
    middlewares = [],
    currentEnv = env(),
  }: { middlewares?: Middleware[]; currentEnv?: string } = {},
): LoggerObject {
  const fields = Object.fromEntries(
    Object.entries({ ...extraFields, ...baseFields }).filter(([, value]) => value !== undefined),
  );
  const echoes = __DEV__ && currentEnv === TOVAREnv.DEV;
  const lowestEchoed = LogLevel[(minDevLogLevel() ?? 'info') as LevelName] ?? LogLevel.info;

  const logAt =
    (name: LevelName): LogFunction =>
    (input, { isQuiet = false } = {}) => {
      const level = LogLevel[name];
      const record = middlewares.reduce<LogRecord>((soFar, transform) => transform(soFar), {
        ...toRecord(input),
        ...fields,
        level,
      });
      if (record.category === ErrorCategory.DoNotLog) return;
      emitEvent(EVENT_BY_LEVEL[name], record);
      if (level >= LogLevel.info) {
        dataDogLogger({ message: record.message, context: record, status: level });
      }
      if (echoes && !isQuiet && level >= lowestEchoed) echo(name, input);
    };

  const nothing = () => {};
  return {
    trace: logAt('trace'),
    debug: logAt('debug'),
    info: logAt('info'),
    warn: logAt('warn'),
    error: logAt('error'),
    fatal: logAt('fatal'),
    TRACE: LogLevel.trace,
    DEBUG: LogLevel.debug,
    INFO: LogLevel.info,
    WARN: LogLevel.warn,
    ERROR: LogLevel.error,
    FATAL: LogLevel.fatal,
    group: nothing,
    groupCollapsed: nothing,
    groupEnd: nothing,
  };
}

export const logger: LoggerObject = Logger(
  loggerBaseFields,
  {},
  {
    middlewares: [
      errorCategoryMiddleware,
      uuidScrubberMiddleware,
      deviceIdMiddleware,
      loggingContextMiddleware,
    ],
  },
);
export { logger as defaultLogger };
export default logger;

setLoggerSink((level, record) => logger[level](record));
setApiKeyLogger((report) => logger.warn(report));
