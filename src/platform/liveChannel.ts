import type { ChannelAuthorizationHandler, default as Client } from 'pusher-js';
import { fetchCode } from './lateCode';

export interface LiveChannel {
  /** The host may name a port of its own. */
  host: string;
  key: string;
  /** For each channel what to do at which event. The names of private ones begin with "private-". */
  channels: Record<string, Record<string, (data: unknown) => void>>;
  /** Asks for the permission to listen to a private channel, and fails without one. */
  authorize: (socketId: string, channel: string) => Promise<{ auth: string }>;
  /** Each time the connection stands, also after it was lost. */
  handleConnected: () => void;
}

function connect(Pusher: typeof Client, { host, key, channels, authorize, handleConnected }: LiveChannel) {
  const [wsHost, port] = host.split(':');
  const customHandler: ChannelAuthorizationHandler = ({ socketId, channelName }, settle) => {
    authorize(socketId, channelName).then(
      (permission) => settle(null, permission),
      // It would take an empty failure for a permission.
      (cause: unknown) => settle(new Error('Not allowed to listen', { cause }), null),
    );
  };
  const client = new Pusher(key, {
    wsHost,
    wsPort: Number(port ?? 80),
    wssPort: Number(port ?? 443),
    forceTLS: false,
    enableStats: false,
    enabledTransports: ['ws', 'wss'],
    cluster: 'eu',
    channelAuthorization: { customHandler },
  });
  let isListening = false;
  client.connection.bind('connected', () => {
    handleConnected();
    // It keeps its channels by itself when it connects again.
    if (isListening) return;
    isListening = true;
    for (const [name, events] of Object.entries(channels)) {
      const channel = client.subscribe(name);
      for (const [event, handle] of Object.entries(events)) channel.bind(event, handle);
    }
  });
  return client;
}

/** The build for phones offers it by its name, that for browsers as all there is. */
async function loadClient() {
  const code = (await import('pusher-js')) as { default: typeof Client; Pusher?: typeof Client };
  return code.Pusher ?? code.default;
}

/** Listens to what the back end tells by itself, until the function that this gives is called. A failed connection is tried again without a word. */
export function listenLive(settings: LiveChannel): () => void {
  let isOver = false;
  let client: Client | undefined;
  fetchCode(loadClient, () => {}).then(
    (Pusher) => {
      if (!isOver) client = connect(Pusher, settings);
    },
    () => {},
  );
  return () => {
    isOver = true;
    client?.disconnect();
  };
}
