import {spawnSync} from 'child_process';

/** Runs a program of the build; throws when it fails. */
export function runBuild(program: string, options: string[], cwd = '.'): void {
  const {status, error} = spawnSync(program, options, {stdio: 'inherit', cwd});
  // The message names only the first option, because the others may contain passwords.
  if (status !== 0) throw new Error(`${program} ${options[0]} failed${error ? `: ${error.message}` : ''}`);
}

/** Creates the folder `android/` from app.config.ts and the libraries. An older `android/` is deleted first. */
export const layOutAndroidProject = () =>
  runBuild('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean']);
