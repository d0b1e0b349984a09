import {report} from './faults.ts';
import {expoFunctions, isLinked, mayBeMissing} from './linked.ts';
import {evaluate, realm} from './realm.ts';
import {fonts} from './views.ts';

// The app derives classes from these, so they are made in its own JavaScript context.
realm.expo = evaluate(`
  class EventEmitter {
    listeners = {};
    addListener(event, listener) {
      (this.listeners[event] ??= new Set()).add(listener);
      return {remove: () => this.listeners[event].delete(listener)};
    }
    removeListener(event, listener) { this.listeners[event]?.delete(listener); }
    removeAllListeners(event) { delete this.listeners[event]; }
    emit(event, ...args) { this.listeners[event]?.forEach(listener => listener(...args)); }
    listenerCount(event) { return this.listeners[event]?.size ?? 0; }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  ({EventEmitter, NativeModule, SharedObject, SharedRef, modules: {}})
`);
realm.expo.getViewConfig = () => ({validAttributes: {}, directEventTypes: {}});
const {NativeModule, SharedObject} = realm.expo;

for (const [name, isLater] of expoFunctions)
  for (const {prototype} of [NativeModule, SharedObject])
    prototype[name] ??= () => (isLater ? realm.Promise.resolve(null) : undefined);

export const secrets = new Map<string, string>();

class VideoPlayer extends SharedObject {
  duration = 600;
  currentTime = 0;
  play() {
    setImmediate(() => this.emit('statusChange', {status: 'readyToPlay'}));
  }
}

const answers: Record<string, object> = {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  NativeModulesProxy: {exportedMethods: {}, modulesConstants: {}},
  ExpoFontLoader: {getLoadedFonts: () => [...fonts], loadAsync: async (name: string) => void fonts.add(name)},
  ExpoVideo: {VideoPlayer},
  PhoneFiles: {
    startDownload: async () => 1,
    downloadState: async () => ({status: 'done'}),
    readStart: async () => '%PDF-1.4',
  },
  ExponentConstants: {
    executionEnvironment: 'bare',
    manifest: JSON.stringify({name: 'Norvel', slug: 'norvel'}),
  },
};

const modules = new Map<string, object | undefined>();

function moduleNamed(name: string) {
  if (mayBeMissing(name)) return undefined;
  if (!isLinked(name)) return void report(`No native module ${name}`);
  return new Proxy(Object.assign(new NativeModule(), answers[name]), {
    get: (module, key) => (key in module || !/^[A-Z]/.test(String(key)) ? module[key] : SharedObject),
  });
}

realm.expo.modules = new Proxy(
  {},
  {
    get(_, name) {
      if (typeof name === 'symbol') return undefined;
      if (!modules.has(name)) modules.set(name, moduleNamed(name));
      return modules.get(name);
    },
  },
);
