import {spawnSync} from 'child_process';
import {existsSync} from 'fs';
import path from 'path';

export type Variables = Readonly<Record<string, string | undefined>>;

export const findMissingTools = (variables: Variables): string[] => [
  ...(existsSync(variables.ANDROID_HOME ?? '') ? [] : ['ANDROID_HOME: the folder of the Android SDK']),
  ...(hasJava(variables) ? [] : ['JAVA_HOME: the folder of JDK 17']),
];

function hasJava({JAVA_HOME, PATH}: Variables): boolean {
  const java = JAVA_HOME ? path.join(JAVA_HOME, 'bin', 'java') : 'java';
  const {status, stderr} = spawnSync(java, ['-version'], {env: {...process.env, PATH}, encoding: 'utf8'});
  // The build fails with a newer JDK.
  return status === 0 && Number(/version "(\d+)/.exec(stderr)?.[1]) === 17;
}

export function findMissingForPhone(variables: Variables): string[] {
  const {error, status} = spawnSync('adb', ['get-state'], {env: {...process.env, ...variables}});
  return [
    ...findMissingTools(variables),
    ...(error ? ["adb: from the SDK's platform-tools"] : []),
    ...(status === 0 ? [] : ['a phone: one, connected with USB debugging allowed, or an emulator']),
  ];
}
