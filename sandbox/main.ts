import { startSandbox } from './server';

const port = Number(process.env.SANDBOX_PORT ?? 4010);

/** The sandbox on its own: `npm run sandbox`. */
startSandbox({ port }).then(
  ({ url }) => console.log(`Sandbox: ${url}`),
  (error: NodeJS.ErrnoException) => {
    if (error.code === 'EADDRINUSE') {
      console.error(`Port ${port} is taken. Set SANDBOX_PORT to another one.`);
    } else console.error('The sandbox could not start:', error);
    process.exit(1);
  },
);
