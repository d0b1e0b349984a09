import vm from 'node:vm';

import {guarded, report} from './faults.ts';

/** An engine with nothing but the language: whatever a browser adds to it is missing, as on a phone. */
const context = vm.createContext({});
/** The app's world; it holds whatever the app puts there. */
export const realm: Record<string, any> = vm.runInContext('globalThis', context);
export const evaluate = (code: string, filename?: string) => vm.runInContext(code, context, {filename});

// This engine knows more of the language than the phone's.
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(realm.Intl)) if (!INTL.includes(name)) delete realm.Intl[name];
delete realm.WebAssembly;

type Callback = (...args: unknown[]) => void;
// The framework counts timers by number.
const timer = (start: typeof setTimeout | typeof setInterval) => (run: Callback, delay?: number) =>
  Number(start(guarded(run), delay));

/** The modules that the phone calls, by name. */
export const callable: Record<string, () => Record<string, Callback>> = {};

/** Tells the app of something that happened on the phone. */
export const emit = (event: string, data?: unknown) =>
  guarded(() => callable.RCTDeviceEventEmitter().emit(event, data))();

const quiet = () => {};

Object.assign(realm, {
  global: realm,
  console: {log: quiet, info: quiet, debug: quiet, warn: quiet, trace: quiet, error: report},
  // The engine's own.
  atob,
  btoa,
  TextEncoder,
  TextDecoder,
  HermesInternal: {
    getRuntimeProperties: () => ({}),
    hasPromise: () => true,
    enablePromiseRejectionTracker: quiet,
  },
  // The animations' stand-in asks for it.
  matchMedia: () => ({matches: false}),
  // The framework's, set before the app's script runs.
  nativeLoggingHook: quiet,
  nativePerformanceNow: () => performance.now(),
  setTimeout: timer(setTimeout),
  clearTimeout,
  setInterval: timer(setInterval),
  clearInterval,
  requestAnimationFrame: (run: Callback) => timer(setTimeout)(() => run(performance.now()), 16),
  cancelAnimationFrame: clearTimeout,
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, module: (typeof callable)[string]) => {
    callable[name] = module;
  },
  RN$isRuntimeReady: () => true,
  RN$stopSurface: quiet,
  RN$hasHandledFatalException: () => false,
  RN$notifyOfFatalException: quiet,
  RN$handleException: (error: unknown) => {
    report(error);
    return true;
  },
});

process.on('unhandledRejection', error => report(error)).on('uncaughtException', error => report(error));
