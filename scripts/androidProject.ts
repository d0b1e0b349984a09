import {spawnSync} from 'child_process';

export function runBuild(program: string, options: string[], cwd = '.'): void {
  const {status, error} = spawnSync(program, options, {stdio: 'inherit', cwd});
  // Only the first option, because the others may contain passwords.
  if (status !== 0) throw new Error(`${program} ${options[0]} failed${error ? `: ${error.message}` : ''}`);
}

export const layOutAndroidProject = () =>
  runBuild('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean']);
