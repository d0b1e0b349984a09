import vm from 'node:vm';

import {guarded, report} from './faults.ts';

/** Has only the language itself. What browsers and Node add to it is missing, as on a phone. */
const context = vm.createContext({});
export const realm: Record<string, any> = vm.runInContext('globalThis', context);
export const evaluate = (code: string, filename?: string) => vm.runInContext(code, context, {filename});

// The phone's JavaScript engine lacks WebAssembly and the rest of `Intl`.
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(realm.Intl)) if (!INTL.includes(name)) delete realm.Intl[name];
delete realm.WebAssembly;

type Callback = (...args: unknown[]) => void;
// The framework expects the timer's number, not Node's timer object.
const timer = (start: typeof setTimeout | typeof setInterval) => (run: Callback, delay?: number) =>
  Number(start(guarded(run), delay));

/** The app's modules that the phone calls by name. */
export const callable: Record<string, () => Record<string, Callback>> = {};

export const emit = (event: string, data?: unknown) =>
  guarded(() => callable.RCTDeviceEventEmitter().emit(event, data))();

const quiet = () => {};

Object.assign(realm, {
  global: realm,
  console: {log: quiet, info: quiet, debug: quiet, warn: quiet, trace: quiet, error: report},
  // A phone's JavaScript engine has these by itself.
  atob,
  btoa,
  TextEncoder,
  TextDecoder,
  HermesInternal: {
    getRuntimeProperties: () => ({}),
    hasPromise: () => true,
    enablePromiseRejectionTracker: quiet,
  },
  // The animation library's mock calls it.
  matchMedia: () => ({matches: false}),
  // On a phone the framework's native code defines these before the app's script runs.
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
