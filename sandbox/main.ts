import { startSandbox } from './server';

/** The sandbox on its own: `npm run sandbox`. */
startSandbox({ port: Number(process.env.SANDBOX_PORT ?? 4010) }).then(
  ({ url }) => console.log(`Sandbox: ${url}`),
  (error: unknown) => {
    console.error('The sandbox could not start:', error);
    process.exit(1);
  },
);
