// So far the inbox listens, and nobody publishes.

type Handler = (data: unknown) => void;

const topics = new Map<string, Map<number, Handler>>();
let lastId = 0;

/** Calls `handler` for whatever is published under the topic, until `unsubscribe` is called. The same `id` again takes the place of the first. */
export function subscribe(topic: string, handler: Handler, id = (lastId += 1)) {
  const handlers = topics.get(topic) ?? new Map<number, Handler>();
  topics.set(topic, handlers.set(id, handler));
  return {
    unsubscribe: () => {
      handlers.delete(id);
      if (handlers.size === 0 && topics.get(topic) === handlers) topics.delete(topic);
    },
  };
}

/** Tells everybody who has subscribed, in the order of their ids. */
export function publish(topic: string, data?: unknown) {
  for (const [, handler] of [...(topics.get(topic) ?? [])].sort(([one], [other]) => one - other)) handler(data);
}
