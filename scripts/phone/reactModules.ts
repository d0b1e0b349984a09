import {guarded, report} from './faults.ts';
import {isLinked, mayBeMissing} from './linked.ts';
import {Networking} from './network.ts';
import {realm} from './realm.ts';
import {window} from './views.ts';

type Answers = Record<string, unknown>;
type Callback = (...args: unknown[]) => void;

const standIn = (answers: Answers): object =>
  new Proxy(answers, {
    get: (_, key) =>
      key in answers || typeof key === 'symbol' || key === 'then' ? answers[String(key)] : () => undefined,
  });
const constants = (values: Answers) => ({getConstants: () => values});
const later = (run: Callback, ...args: unknown[]) => void setImmediate(() => run(...args));

const storage = new Map<string, string>();

export const dialogs: Answers[] = [];

const answers: Record<string, Answers> = {
  PlatformConstants: constants({
    reactNativeVersion: {major: 0, minor: 88, patch: 1},
    Version: 35,
    Release: '15',
  }),
  DeviceInfo: constants({Dimensions: {window, screen: window}, isEdgeToEdge: true}),
  SourceCode: constants({scriptURL: 'assets://index.android.bundle'}),
  AppState: {
    ...constants({initialAppState: 'active'}),
    getCurrentAppState: (answer: Callback) => answer({app_state: 'active'}),
  },
  Appearance: {getColorScheme: () => 'light'},
  I18nManager: constants({isRTL: false, localeIdentifier: 'pt_BR'}),
  StatusBarManager: constants({HEIGHT: 24}),
  ExceptionsManager: {
    reportException: ({message, stack}: {message: string; stack: unknown}) =>
      report(message, JSON.stringify(stack)),
  },
  Networking,
  RNCAsyncStorage: {
    multiGet(keys: string[], answer: Callback) {
      const pairs = keys.map(key => [key, storage.get(key) ?? null]);
      later(answer, null, pairs);
    },
    multiSet(pairs: [string, string][], answer: Callback) {
      for (const [key, value] of pairs) {
        if (typeof value !== 'string') report(`Only texts can be stored: ${key}`);
        storage.set(key, value);
      }
      later(answer, null);
    },
    multiRemove(keys: string[], answer: Callback) {
      keys.forEach(key => storage.delete(key));
      later(answer, null);
    },
    getAllKeys: (answer: Callback) => later(answer, null, [...storage.keys()]),
  },
  NativeMicrotasksCxx: {queueMicrotask: (run: Callback) => queueMicrotask(guarded(run))},
  NativePerformanceCxx: {},
  NativeDOMCxx: {linkRootNode: () => ({})},
  BlobModule: constants({BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'br.norvel.app.blobs'}),
  AccessibilityInfo: {
    isReduceMotionEnabled: (answer: Callback) => later(answer, false),
    isTouchExplorationEnabled: (answer: Callback) => later(answer, false),
  },
  IntentAndroid: {getInitialURL: async () => null, canOpenURL: async () => true, openURL: async () => true},
  ReactNativeBlobUtil: {
    ...constants({LegacyDownloadDir: '/storage/emulated/0/Download'}),
    exists: (_: string, answer: Callback) => later(answer, false, false),
  },
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    requestMultiplePermissions: async (names: string[]) =>
      Object.fromEntries(names.map(name => [name, 'granted'])),
  },
  // Closes each dialog at once, as if the student had pressed its positive button.
  DialogManagerAndroid: {
    ...constants({buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1}),
    showAlert(dialog: Answers, _fail: unknown, answer: Callback) {
      dialogs.push({...dialog});
      later(answer, 'buttonClicked', -1);
    },
  },
  ImageLoader: {getSize: async () => [320, 240], prefetchImage: async () => true},
  ShareModule: {share: async () => ({action: 'sharedAction'})},
  SessionHelper: {
    createSession: async ({id}: Answers) => ({id, paymentMethods: {paymentMethods: [{type: 'scheme'}]}}),
  },
  // Ends all but endless animations at once, so that the check needn't wait for them.
  NativeAnimatedModule: {
    queueAndExecuteBatchedOperations: undefined,
    startAnimatingNode: (_id: number, _node: number, {iterations, toValue}: Answers, end: Callback) =>
      iterations === -1 || later(end, {finished: true, value: toValue ?? 0}),
  },
  RNCSafeAreaContext: constants({
    initialWindowMetrics: {frame: {x: 0, y: 0, ...window}, insets: {top: 24, left: 0, right: 0, bottom: 16}},
  }),
};

/** Modules of the framework whose names `isLinked` doesn't find in the native source code. */
const silent = ['DeviceEventManager', 'FrameRateLogger', 'SoundManager', 'KeyboardObserver'];

const modules = new Map<string, object | null>();

function moduleNamed(name: string) {
  if (!modules.has(name)) {
    const exists = name in answers || silent.includes(name) || isLinked(name);
    if (!exists && !mayBeMissing(name)) report(`No native module ${name}`);
    modules.set(name, exists ? standIn(answers[name] ?? {getConstants: () => ({})}) : null);
  }
  return modules.get(name);
}

Object.assign(realm, {
  __turboModuleProxy: moduleNamed,
  nativeModuleProxy: new Proxy(
    {},
    {get: (_, name) => (typeof name === 'string' ? moduleNamed(name) : undefined)},
  ),
});
