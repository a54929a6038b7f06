import { readFileSync } from 'node:fs';
import { createContext, Script, type Context } from 'node:vm';
import type { Screens } from '@/platform/outside/screens';
import { Clock } from './clock';
import { expoModules, type Ask } from './native/expoModules';
import { nativeModules, type Call } from './native/modules';
import { Views } from './native/views';

interface Emitter {
  emit: (event: string, data?: unknown) => void;
}
interface Task {
  callback?: () => void;
}
interface AppRegistry {
  runApplication: (name: string, how: object) => void;
}

export interface PhoneSettings {
  /** Answers the app's requests. */
  ask: Ask;
  /** The build's settings. */
  env?: Record<string, string>;
  /** What the app finds of earlier times, and writes to. */
  kept?: Map<string, string>;
  secrets?: Map<string, string>;
  /** Members of native modules, in place of calls without an answer. */
  modules?: Record<string, Record<string, unknown>>;
}

let script: Script | undefined;
const bundle = () => (script ??= new Script(readFileSync('dist/phone/app.js', 'utf8'), { filename: 'app.js' }));

/** The app's dates follow the phone's clock. */
const ownGlobals = new Script(`{
  const Real = Date;
  globalThis.window = globalThis.global = globalThis.self = globalThis;
  globalThis.Date = new Proxy(Real, {
    get: (_, name) => (name === 'now' ? now : Real[name]),
    construct: (_, args, by) => Reflect.construct(Real, args.length > 0 ? args : [now()], by),
  });
}`);

/** Of the phone that runs: a failed promise that nobody minds reaches Node, which doesn't know of phones. */
let fail = (_error: unknown) => {};
process.removeAllListeners('unhandledRejection').on('unhandledRejection', (error) => fail(error));

/** Runs the phone's own bundle without a phone: everything native is stood in for. */
export class Phone {
  readonly calls: Call[] = [];
  /** What was thrown and caught by nobody, and errors that the app wrote down. */
  readonly errors: string[] = [];
  readonly clock = new Clock((error) => this.fail(error));
  readonly views = new Views((run) => this.clock.setTimeout(run));
  private readonly context: Context & { screens?: Screens; expo?: { modules: Record<string, Emitter> } };
  private readonly callable = new Map<string, () => unknown>();

  constructor({ ask, env = {}, modules = {}, ...memory }: PhoneSettings) {
    const { clock, calls } = this;
    const { kept = new Map<string, string>(), secrets = new Map<string, string>() } = memory;
    fail = (error) => this.fail(error);
    const later = (run: (time: number) => void, delay: number) => clock.setTimeout(() => run(clock.now), delay);
    this.context = createContext({
      now: () => clock.now,
      process: { env: { ...env } },
      TextEncoder,
      TextDecoder,
      atob,
      btoa,
      queueMicrotask,
      setTimeout: clock.setTimeout,
      clearTimeout: clock.clear,
      setInterval: clock.setInterval,
      clearInterval: clock.clear,
      setImmediate: (run: () => void, ...args: unknown[]) => clock.setTimeout(run, 0, ...args),
      clearImmediate: clock.clear,
      requestAnimationFrame: (run: (time: number) => void) => later(run, 16),
      cancelAnimationFrame: clock.clear,
      requestIdleCallback: (run: (deadline: object) => void) => clock.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }), 1),
      cancelIdleCallback: clock.clear,
      nativePerformanceNow: () => clock.now,
      nativeLoggingHook: () => {},
      nativeFabricUIManager: this.views.renderer,
      nativeRuntimeScheduler: {
        unstable_scheduleCallback: (_priority: number, callback: () => void) => {
          const task: Task = { callback };
          clock.setTimeout(() => task.callback?.());
          return task;
        },
        unstable_cancelCallback: (task: Task) => {
          task.callback = undefined;
        },
        unstable_shouldYield: () => false,
        unstable_requestPaint: () => {},
        unstable_now: () => clock.now,
        unstable_getCurrentPriorityLevel: () => 3,
        unstable_ImmediatePriority: 1,
        unstable_UserBlockingPriority: 2,
        unstable_NormalPriority: 3,
        unstable_LowPriority: 4,
        unstable_IdlePriority: 5,
      },
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      RN$enableMicrotasksInReact: true,
      RN$handleException: (error: unknown) => {
        this.fail(error);
        return true;
      },
      RN$registerExceptionListener: () => {},
      RN$registerCallableModule: (name: string, make: () => unknown) => {
        this.callable.set(name, make);
      },
      ...nativeModules(clock, kept, calls, modules),
      expo: expoModules(clock, secrets, ask, calls, modules),
    });
    ownGlobals.runInContext(this.context);
    bundle().runInContext(this.context);
    if (this.errors.length > 0) throw new Error(`The app didn't start: ${this.errors.join('\n')}`);
    (this.callable.get('AppRegistry')!() as AppRegistry).runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });
  }

  private fail(error: unknown) {
    this.errors.push(String((error as Error | undefined)?.stack ?? error));
  }

  get screens(): Screens {
    return this.context.screens!;
  }

  /** Something that the phone tells the app: the back button was pressed, the keyboard has come. */
  emit(event: string, data?: unknown) {
    (this.callable.get('RCTDeviceEventEmitter')!() as Emitter).emit(event, data);
  }

  /** The same from one of Expo's modules, which speak for themselves. */
  emitFrom(module: string, event: string, data?: unknown) {
    this.context.expo!.modules[module]!.emit(event, data);
  }
}
