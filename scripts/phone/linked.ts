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

/** The native halves that a build links. */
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

/** Whether a module or a view of this name is in the build. */
export const isLinked = (name: string) => names.has(name);

const FUNCTION = /\b(Async)?Function(?:<.*?>)?\("(\w+)"\)/g;

/** The functions of Expo's modules; true for one that answers later. */
export const expoFunctions = new Map(found(FUNCTION).map(([, later, name]) => [name, Boolean(later)]));

const registered = expoProjects.flatMap(({modules}) => modules.map(({classifier}) => classifier));
const isRegistered = (source: string) =>
  registered.includes(`${/^package (.*)$/m.exec(source)?.[1]}.${/^class (\w+)/m.exec(source)?.[1]}`);

/** Those of one module; nothing where its package doesn't register it. */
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
/** The app and its libraries look for these and do without them. */
export const mayBeMissing = (name: string) => optional.includes(name);
