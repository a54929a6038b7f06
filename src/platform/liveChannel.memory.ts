import type { LiveChannel } from './liveChannel';
import { outside } from './outside/standIn';

/**
 * For tests. `outside.emit('live.connected')` connects; `outside.emit('live.event', { channel, event, data })` is an event, for whoever
 * listens to it. `outside.calls` tells which channels are listened to, and holds the function that asks for the permission.
 */
export function listenLive({ channels, authorize, handleConnected }: LiveChannel): () => void {
  outside.record('live', 'listen', Object.keys(channels), authorize);
  const stops = [
    outside.on('live.connected', handleConnected),
    outside.on('live.event', ({ channel, event, data }: { channel: string; event: string; data: unknown }) => channels[channel]?.[event]?.(data)),
  ];
  return () => {
    outside.record('live', 'end');
    for (const stop of stops) stop();
  };
}
