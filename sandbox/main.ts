import { serveSandbox } from './serve';

const port = Number(process.env.SANDBOX_PORT ?? 4300);

serveSandbox({ port, root: process.env.WEB_ROOT })
  .then(({ origin }) => console.log(`Sandbox: ${origin}`))
  .catch((error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is in use. Choose another one with SANDBOX_PORT.` : error);
    process.exitCode = 1;
  });
