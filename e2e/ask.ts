import { request } from 'node:http';

/** Asks the sandbox from outside the page. Only browsers find host names like w7.localhost, so the name travels beside the address. */
export function ask<Answer>(origin: string, path: string, body?: object): Promise<Answer> {
  const { host, port } = new URL(origin);
  return new Promise((resolve, reject) => {
    const sent = request(
      { host: '127.0.0.1', port, path, method: body ? 'POST' : 'GET', headers: { Host: host, 'Content-Type': 'application/json' } },
      (answer) => {
        const chunks: Buffer[] = [];
        answer.on('data', (chunk: Buffer) => chunks.push(chunk));
        answer.on('end', () => {
          const text = String(Buffer.concat(chunks));
          if (answer.statusCode! >= 400) reject(new Error(`${path}: ${text}`));
          else resolve((text && JSON.parse(text)) as Answer);
        });
      },
    );
    sent.on('error', reject);
    sent.end(body && JSON.stringify(body));
  });
}
