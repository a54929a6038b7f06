/*
 * Answers for React Native's own modules, those of its libraries and the hybrid objects of Nitro.
 * `moduleWith`, which Expo's modules use too, wraps a table of members in a proxy: plain values
 * come back as they are, while functions are noted in `calls` and then answered. `nativeModules`
 * sets a second proxy before it that builds a module when its name is first asked for and keeps
 * it. The clock, the `kept` map and the list of calls belong to the caller, who can read there
 * what the script did.
 */
import { version } from 'react-native-nitro-modules/package.json';
import type { Clock } from '../clock';
import { measures, SCREEN } from './views';

/**
 * One record for each noted call, in the order they were made. `args` holds the very objects that
 * were passed, so a later change to them shows here.
 */
export interface Call {
  module: string;
  call: string;
  args: unknown[];
}
type Module = Record<string, unknown>;

/** Asked for by libraries that get along without them. */
const absent = new Set(['EXDevLauncher', 'ExpoGo', 'NativeUnimoduleProxy', 'NativePerformanceCxx', 'NativeReactDevToolsRuntimeSettingsModule']);
/** Names by which a language asks what a thing is, not what it can do. */
const isOfLanguage = (name: string | symbol): name is symbol => typeof name === 'symbol' || ['then', 'toJSON', '$$typeof', '__esModule'].includes(name);

/**
 * Classes are handed out bare, because the arrow function that notes a call can't be used with
 * `new`. `VideoPlayer` counts as one, `getString` doesn't.
 */
const isClass = (member: string) => /^[A-Z]/.test(member);

/** A module that has the given members; any other is a call without an answer. All calls are noted. */
export function moduleWith(name: string, members: Module, calls: Call[], prototype?: object): Module {
  // Keeps one function per member, so that reading it twice gives the same function.
  const noted = new Map<string, unknown>();
  // The members are written onto `prototype` itself, where they hide methods of its class. Each
  // module therefore needs an object of its own.
  return new Proxy(Object.assign(prototype ?? {}, members), {
    get(target: Module, member) {
      // Were `then` answered with a noting function, a promise resolved with this module would
      // call it and never settle.
      if (isOfLanguage(member)) return undefined;
      const known = target[member];
      // `in` lets a member that is present but undefined stay undefined instead of becoming a
      // call.
      if (member in target && (typeof known !== 'function' || isClass(member))) return known;
      // Listeners are told from here; they are no calls to the outside.
      if (/Listeners?$/.test(member)) return known ?? (() => {});
      if (!noted.has(member)) {
        // The call is noted before it runs, so one that throws is on record as well. `this` is the
        // bare target, which keeps calls between a module's own methods out of the list. An
        // unknown member answers with a promise of undefined: `foo(1)` on module `Bar` leaves {
        // module: 'Bar', call: 'foo', args: [1] }.
        noted.set(member, (...args: unknown[]) => {
          calls.push({ module: name, call: member, args });
          return typeof known === 'function' ? (known as (...given: unknown[]) => unknown).apply(target, args) : Promise.resolve();
        });
      }
      return noted.get(member);
    },
  });
}

/**
 * Physical pixels: 360 × 800 at scale 3 gives 1080 × 2400, and 480 dpi is three times Android's
 * base of 160.
 */
const window = { width: SCREEN.width * 3, height: SCREEN.height * 3, scale: 3, fontScale: 1, densityDpi: 480 };
const constants: Record<string, object> = {
  PlatformConstants: {
    isTesting: false,
    reactNativeVersion: { major: 0, minor: 86, patch: 0 },
    Version: 36,
    Release: '16',
    Model: 'Phone',
    Brand: 'Phone',
    Manufacturer: 'Phone',
    uiMode: 'normal',
  },
  DeviceInfo: { Dimensions: { windowPhysicalPixels: window, screenPhysicalPixels: window }, isEdgeToEdge: true },
  SourceCode: { scriptURL: 'file:///phone.bundle' },
  I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' },
  StatusBarManager: { HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 },
  AppState: { initialAppState: 'active' },
  RNCSafeAreaContext: { initialWindowMetrics: { insets: { top: 24, right: 0, bottom: 48, left: 0 }, frame: { x: 0, y: 0, ...SCREEN } } },
  RNGoogleSignin: {
    SIGN_IN_CANCELLED: '12501',
    IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS',
    PLAY_SERVICES_NOT_AVAILABLE: 'PLAY_SERVICES_NOT_AVAILABLE',
    SIGN_IN_REQUIRED: '4',
  },
};

/**
 * React Native's own modules, and those of its libraries. A new library that can't do without an answer gets one in `known`; `given`
 * replaces members for one test.
 */
export function nativeModules(clock: Clock, kept: Map<string, string>, calls: Call[], given: Record<string, Module>) {
  interface Animation {
    frames?: number[];
    toValue?: number;
  }
  const known: Record<string, Module> = {
    Appearance: { getColorScheme: () => 'light' },
    IntentAndroid: { getInitialURL: async () => null, canOpenURL: async () => false },
    NativeAnimatedModule: {
      // `frames` has to stand before `toValue`, whose default reads it. Frames [0, 0.5, 1] end
      // after 3 × 16 = 48 on the clock with the value 1; with neither frames nor target the value
      // is 0.
      startAnimatingNode: (_id: number, _node: number, { frames = [], toValue = frames.at(-1) }: Animation, done?: (end: object) => void) => {
        clock.setTimeout(() => done?.({ finished: true, value: toValue ?? 0 }), frames.length * 16);
      },
    },
    NativeDOMCxx: measures,
    NativeMicrotasksCxx: { queueMicrotask },
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }) },
    RNFreshchatSdk: {
      NotificationPriority: {},
      getUser: (answer: (user: object) => void) => answer({}),
      isFreshchatNotification: (_push: object, answer: (isOwn: boolean) => void) => answer(false),
    },
    RNSentry: { initNativeSdk: async () => true, fetchNativeRelease: async () => ({ build: '1', id: 'app', version: '1' }) },
    ...given,
  };
  /** Every flag of React Native is off. */
  const flags = new Proxy({}, { get: () => () => false });
  // Placed here beforehand, the flags never pass through `moduleWith`, so reading them leaves no
  // calls.
  const made = new Map<string, Module>([['NativeReactNativeFeatureFlagsCxx', flags]]);
  const moduleOf = (name: string) => {
    const isConstant = constants[name] && { getConstants: () => constants[name] };
    // Later spreads win: an empty answer, then the table of constants, then `known`, into which
    // `given` is already merged.
    const module = made.get(name) ?? moduleWith(name, { getConstants: () => ({}), ...isConstant, ...known[name] }, calls);
    made.set(name, module);
    return module;
  };

  // `createMMKV` returns this one object whatever it is asked for, so all instances share `kept`.
  // It has no proxy around it: its calls aren't noted, and a method not listed here is undefined.
  const store = {
    getString: (key: string) => kept.get(key),
    set: (key: string, text: string) => {
      kept.set(key, text);
    },
  };
  const hybrids: Record<string, Module> = {
    MMKVFactory: { defaultMMKVInstanceId: 'default', initializeMMKV: () => {}, createMMKV: () => store },
    MMKVPlatformContext: { getBaseDirectory: () => '/kept', getAppGroupDirectory: () => undefined },
  };
  return {
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (isOfLanguage(name) || absent.has(name) ? null : moduleOf(name)) }),
    NitroModulesProxy: { version, createHybridObject: (name: string) => hybrids[name], box: (value: unknown) => ({ unbox: () => value }) },
  };
}
