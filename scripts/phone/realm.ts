import vm from 'node:vm';

import {guarded, report} from './faults.ts';

/**
 * A JavaScript context that has only the language itself. What browsers and Node add to it is missing, as on a phone.
 */
const context = vm.createContext({});
/** The app's `globalThis`. The app and its libraries may store anything in it. */
export const realm: Record<string, any> = vm.runInContext('globalThis', context);
export const evaluate = (code: string, filename?: string) => vm.runInContext(code, context, {filename});

// Removes the parts of `Intl` that the phone's JavaScript engine lacks, and WebAssembly.
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(realm.Intl)) if (!INTL.includes(name)) delete realm.Intl[name];
delete realm.WebAssembly;

type Callback = (...args: unknown[]) => void;
// The timer functions return the timer's number, as the framework expects, and not Node's timer object.
const timer = (start: typeof setTimeout | typeof setInterval) => (run: Callback, delay?: number) =>
  Number(start(guarded(run), delay));

/** The app's JavaScript modules that the phone calls. The framework registers them here by name. */
export const callable: Record<string, () => Record<string, Callback>> = {};

/** Sends the app an event of the phone, such as a press of the back button. */
export const emit = (event: string, data?: unknown) =>
  guarded(() => callable.RCTDeviceEventEmitter().emit(event, data))();

const quiet = () => {};

Object.assign(realm, {
  global: realm,
  console: {log: quiet, info: quiet, debug: quiet, warn: quiet, trace: quiet, error: report},
  // A phone's JavaScript engine has these functions and classes by itself, but the context created here hasn't.
  atob,
  btoa,
  TextEncoder,
  TextDecoder,
  HermesInternal: {
    getRuntimeProperties: () => ({}),
    hasPromise: () => true,
    enablePromiseRejectionTracker: quiet,
  },
  // The animation library's mock calls `matchMedia`.
  matchMedia: () => ({matches: false}),
  // On a phone the framework's native code defines these functions and values before the app's script runs.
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
