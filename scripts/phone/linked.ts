import {execFileSync} from 'node:child_process';
import {globSync, readFileSync} from 'node:fs';

interface ExpoPackages {
  modules: {projects: {sourceDir: string; modules: {classifier: string}[]}[]}[];
}
interface ReactPackages {
  dependencies: Record<string, {platforms: {android: {sourceDir: string} | null}}>;
}

const autolink = (what: string) =>
  JSON.parse(
    execFileSync('expo-modules-autolinking', [what, '--platform', 'android', '--json'], {encoding: 'utf8'}),
  );

const expoProjects = (autolink('resolve') as ExpoPackages).modules.flatMap(({projects}) => projects);

const folders = [
  'node_modules/react-native/ReactAndroid/src',
  'node_modules/react-native/ReactCommon',
  ...expoProjects.map(({sourceDir}) => sourceDir),
  ...Object.values((autolink('react-native-config') as ReactPackages).dependencies).flatMap(
    ({platforms: {android}}) => android?.sourceDir ?? [],
  ),
];
const sources = folders
  .flatMap(folder => globSync(`${folder}/**/*.{kt,java,h,cpp}`))
  .map(file => readFileSync(file, 'utf8'));

const found = (pattern: RegExp) => sources.flatMap(source => [...source.matchAll(pattern)]);

const names = new Set(found(/"(\w+)"|\bView\((\w+)::class\)/g).map(([, name, view]) => name ?? view));

export const isLinked = (name: string) => names.has(name);

const FUNCTION = /\b(Async)?Function(?:<.*?>)?\("(\w+)"\)/g;

/** The value is true if the function is asynchronous. */
export const expoFunctions = new Map(found(FUNCTION).map(([, later, name]) => [name, Boolean(later)]));

const registered = expoProjects.flatMap(({modules}) => modules.map(({classifier}) => classifier));
const isRegistered = (source: string) =>
  registered.includes(`${/^package (.*)$/m.exec(source)?.[1]}.${/^class (\w+)/m.exec(source)?.[1]}`);

/** Undefined if no package registers the module, because the app can't call it then. */
export const functionsOf = (module: string) =>
  sources
    .find(source => source.includes(`Name("${module}")`) && isRegistered(source))
    ?.matchAll(FUNCTION)
    .map(([, , name]) => name)
    .toArray();

const optional = [
  'AccessibilityManager',
  'ActionSheetManager',
  'DataMiModule',
  'EXDevLauncher',
  'ExpoGo',
  'ExpoUpdates',
  'LinkingManager',
  'MarketingCloud',
  'PlatformLocalStorage',
  'RNC_AsyncSQLiteDBStorage',
  'RNVectorIconsManager',
  'RNVectorIconsModule',
];
export const mayBeMissing = (name: string) => optional.includes(name);
