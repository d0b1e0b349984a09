import {existsSync, readdirSync} from 'node:fs';
import folder from './here.cjs';

/** What each file of a folder exports by default; tests and subfolders aside. */
export async function importFolder<T>(name: string): Promise<{file: string; content: T}[]> {
  const path = `${folder}/${name}`;
  const files = existsSync(path) ? readdirSync(path).filter(file => /^[\w-]+\.ts$/.test(file)) : [];
  return Promise.all(files.map(async file => ({file, content: (await import(`./${name}/${file}`)).default})));
}
