/*
 * Starts the sandbox on the port in `SANDBOX_PORT`, or 4300, and prints its address and the
 * sign-ins.
 */
import { serveSandbox } from './serve';
import { PASSWORD, signIns } from './shops';

const port = Number(process.env.SANDBOX_PORT ?? 4300);
const people = Object.entries(signIns).map(([name, who]) => `  ${`${name}@example.com`.padEnd(34)}${who}`);

serveSandbox({ port })
  .then(({ origin }) => console.log([`Sandbox: ${origin}`, `Sign in with the password "${PASSWORD}" as`, ...people].join('\n')))
  .catch((error: NodeJS.ErrnoException) => {
    console.error(error.code === 'EADDRINUSE' ? `Port ${port} is in use. Choose another one with SANDBOX_PORT.` : error);
    // Sets the code without ending the process at once, so the message can still be written.
    process.exitCode = 1;
  });
