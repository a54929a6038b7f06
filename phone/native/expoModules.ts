/*
 * Builds the object that the phone puts into the script as `expo`: base classes, a few helpers and
 * a proxy whose modules are made at first use. A module's members come from the table in
 * `expoModules`, overlaid by `given`; whatever neither has becomes a noted call through
 * `moduleWith`. Each module made here rests on a NativeModule of its own, so the listeners that
 * the script adds and the events that the phone emits meet in one object. A request goes from
 * NativeRequest to `ask`, and its answer is read from the NativeResponse that the request was made
 * with.
 */
import type { Clock } from '../clock';
import { moduleWith, type Call } from './modules';

type Listener = (...args: unknown[]) => void;
type Module = Record<string, unknown>;

class EventEmitter {
  private listeners = new Map<string, Set<Listener>>();
  addListener(event: string, listener: Listener) {
    const group = this.listeners.get(event) ?? new Set();
    // `add` returns the set itself, so this line stores a new group and leaves an old one in
    // place. A listener added twice is held once, and one `remove` ends it.
    this.listeners.set(event, group.add(listener));
    return {
      remove: () => {
        group.delete(listener);
      },
    };
  }
  emit(event: string, ...args: unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...args);
  }
  removeAllListeners(event: string) {
    // The group is dropped, not emptied: a `remove` handed out earlier works on the old set and
    // can't touch listeners added afterwards.
    this.listeners.delete(event);
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class VideoPlayer extends SharedObject {
  play() {}
  replace() {}
}

export interface Sent {
  method: string;
  url: string;
  headers: Record<string, string>;
  body: Uint8Array | null;
}
export interface Answer {
  status: number;
  headers: [string, string][];
  text: string;
}
/** Answers a request; a rejected promise is a lost connection, and none at all an answer that never comes. */
export type Ask = (sent: Sent) => Promise<Answer> | undefined;

/** The module behind `fetch`. */
function fetchModule(clock: Clock, ask: Ask) {
  class NativeResponse extends SharedObject {
    /**
     * Set by `NativeRequest.start`; until then the getters that read it throw.
     */
    answer!: Answer & { url: string };
    get _rawHeaders() {
      return this.answer.headers;
    }
    get status() {
      return this.answer.status;
    }
    get statusText() {
      return '';
    }
    get url() {
      return this.answer.url;
    }
    get redirected() {
      return false;
    }
    async text() {
      return this.answer.text;
    }
    async arrayBuffer() {
      return new TextEncoder().encode(this.answer.text).buffer;
    }
    async startStreaming() {
      // The events wait for the clock, so listeners added right after this call still hear them.
      // The whole text comes as one chunk, then the end.
      clock.setTimeout(() => {
        this.emit('didReceiveResponseData', new TextEncoder().encode(this.answer.text));
        this.emit('didComplete');
      });
      return null;
    }
    cancelStreaming() {}
  }
  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
      // Pairs become an object, so of two headers with the very same name the last one stays.
      const coming = ask({ method, url, headers: Object.fromEntries(headers), body });
      // Without a promise from `ask` this waits forever, as a silent server would have it. If the
      // promise rejects, `start` rejects too and `answer` stays unset.
      this.response.answer = { ...(await (coming ? clock.awaits(coming) : new Promise<never>(() => {}))), url };
      return this.response;
    }
    cancel() {}
  }
  return { NativeResponse, NativeRequest };
}

/** Expo's modules, which reach the script by a way of their own. */
export function expoModules(clock: Clock, secrets: Map<string, string>, ask: Ask, calls: Call[], given: Record<string, Module>) {
  // An entry in `given` replaces the whole entry of that name; members it leaves out turn into
  // noted calls.
  const known: Record<string, Module> = {
    ExponentConstants: { manifest: null, statusBarHeight: 24 },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoFetchModule: fetchModule(clock, ask),
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoLinking: { getLinkingURL: () => null },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoSecureStore: {
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      // The text comes before the key. Both functions work on the caller's map, so what is written
      // here can be handed to a later phone.
      setValueWithKeySync: (text: string, key: string) => {
        secrets.set(key, text);
      },
    },
    ExpoVideo: { VideoPlayer },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, manifest: {}, manifestString: '{}', initialContext: {}, channel: '' },
    ...given,
  };
  const made = new Map<string, Module>();
  const modules = new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name === 'symbol' || ['ExpoGo', 'ExpoDevMenu', 'NativeModulesProxy'].includes(name)) return undefined;
        // A module has to stay the same object between reads: `Phone.emitFrom` would otherwise
        // emit on one that nobody listens to.
        const module = made.get(name) ?? moduleWith(name, known[name] ?? {}, calls, new NativeModule());
        made.set(name, module);
        return module;
      },
    },
  );
  return {
    modules,
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    uuidv4: () => '00000000-0000-4000-8000-000000000000',
    installOnUIRuntime: () => {},
  };
}
