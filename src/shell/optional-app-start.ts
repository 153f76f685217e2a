import { logger } from '@/utils/logger';

const START_LIMIT_MS = 3000;
const LATE_MS = 30_000;

/**
 * Waits for a service that the app can start without, but no longer than the limit. What it does
 * after that is still logged.
 */
export function optionalAppStartPromise(init: Promise<unknown>, name: string): Promise<void> {
  const startedAt = Date.now();
  const describe = (message: string) => ({
    message,
    duration: Date.now() - startedAt,
    isOptionalAppStartLog: true,
  });
  return new Promise((resolve) => {
    const limit = setTimeout(() => {
      logger.info(describe(`${name} init timeout of ${START_LIMIT_MS}ms exceeded, app will start`));
      resolve();
    }, START_LIMIT_MS);
    const late = setTimeout(() => {
      logger.info(
        describe(
          `${name} didn't init after ${LATE_MS}ms, app was already allowed to start. Failed maybe?`,
        ),
      );
    }, LATE_MS);
    const settle = () => {
      clearTimeout(limit);
      clearTimeout(late);
      resolve();
    };
    init.then(
      () => {
        logger.info(describe(`${name} init completed successfully`));
        settle();
      },
      (error: unknown) => {
        logger.error({ ...describe(`${name} init failed`), error });
        settle();
      },
    );
  });
}
