type Handler = (error: Error, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler(): Handler;
  setGlobalHandler(handler: Handler): void;
}

const { ErrorUtils: runtime } = globalThis as unknown as { ErrorUtils?: ErrorUtils };
let runtimeHandler: Handler | undefined;

/** Hears every error that nothing caught. */
export function setGlobalErrorHandler(handler: Handler): void {
  runtimeHandler ??= runtime?.getGlobalHandler();
  runtime?.setGlobalHandler(handler);
}

/** Ends the run, as an error does that nobody hears. */
export function endRun(error: Error): void {
  if (runtimeHandler) runtime?.setGlobalHandler(runtimeHandler);
  setTimeout(() => {
    throw error;
  }, 0);
}
