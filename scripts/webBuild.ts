/*
 * Exports the web app with Expo and returns the folder of its pages, or returns an earlier build
 * of the same sources at once. The folder's name is a hash of `root` and of the names and contents
 * of the sources, so a change in one of them leads to a new build. Expo writes to a folder with
 * the process number in its name, which gets its final name only when complete.
 */
import {spawnSync} from 'child_process';
import {createHash} from 'crypto';
import {existsSync, globSync, mkdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync} from 'fs';
import path from 'path';

const sources = [
  'App/**/*',
  'assets/**/*',
  'public/**/*',
  'index.ts',
  'app.config.*',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];
const isSource = (file: string) => !/\.test\.tsx?$/.test(file) && statSync(file).isFile();
const KEPT = 5;

/** `root` names a file whose component replaces the app's root component. */
export function webBuild(root = ''): string {
  const hash = createHash('sha1').update(root);
  for (const file of globSync(sources).filter(isSource).sort()) hash.update(file).update(readFileSync(file));
  // Each state of the code has its own folder, so that simultaneous calls don't delete each other's pages.
  const folder = path.resolve('dist/web', hash.digest('hex').slice(0, 12));
  if (existsSync(folder)) {
    // Makes the build count as new again for `forgetOldBuilds`, which goes by this time.
    utimesSync(folder, new Date(), new Date());
    return folder;
  }

  const unfinished = `${folder}.${process.pid}`;
  const options = ['export', '--platform', 'web', '--output-dir', unfinished];
  const {status, stdout, stderr} = spawnSync('expo', options, {
    encoding: 'utf8',
    env: {...process.env, NORVEL_ROOT: root},
  });
  if (status !== 0) {
    rmSync(unfinished, {recursive: true, force: true});
    throw new Error(`The page could not be built:\n${stdout}${stderr}`);
  }
  mkdirSync(path.dirname(folder), {recursive: true});
  // Another process may have finished the same build meanwhile. Its folder stays, since somebody
  // may be using it.
  if (existsSync(folder)) rmSync(unfinished, {recursive: true});
  else renameSync(unfinished, folder);
  forgetOldBuilds(path.dirname(folder));
  return folder;
}

/**
 * A build goes only if five newer ones exist and it is more than an hour old. If the sixth is ten
 * minutes old and the seventh two hours, only the seventh is deleted.
 */
function forgetOldBuilds(parent: string) {
  const age = (folder: string) => Date.now() - statSync(folder).mtimeMs;
  const builds = globSync(`${parent}/*`).sort((a, b) => age(a) - age(b));
  const hour = 3600_000;
  for (const old of builds.slice(KEPT).filter(folder => age(folder) > hour))
    rmSync(old, {recursive: true, force: true});
}
