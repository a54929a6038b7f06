/*
 * All of these need the chatting shop, even the one without parameters.
 */
import type { Samples } from './samples';

export const samples: Samples = {
  MESSAGING: { shop: 'chatting' },
  MESSAGE_CHAT: { params: { id: 't_999' }, shop: 'chatting' },
  MESSAGE_VIDEO_VIEWER: { params: { uri: '/outside/graph/media/reel.webm' }, shop: 'chatting' },
};
