import {spawnSync} from 'child_process';

/** Runs a program of the build; throws when it fails. */
export function runBuild(program: string, options: string[], cwd = '.'): void {
  const {status, error} = spawnSync(program, options, {stdio: 'inherit', cwd});
  // The options may hold passwords.
  if (status !== 0) throw new Error(`${program} ${options[0]} failed${error ? `: ${error.message}` : ''}`);
}

/** Lays out `android/` from app.config.ts and the libraries; nothing of an older one stays. */
export const layOutAndroidProject = () =>
  runBuild('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean']);
