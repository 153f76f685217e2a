/** What is measured has nothing to report; the app's own logger needs a phone. */
const fail = (message: unknown) => {
  throw new Error(`Logged while measured: ${JSON.stringify(message)}`);
};

export const logger = { error: fail, warn: fail };
