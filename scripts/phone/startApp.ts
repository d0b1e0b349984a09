import {readFileSync} from 'node:fs';

import './expoModules.ts';
import './reactModules.ts';
import './scheduler.ts';
import {callable, evaluate, realm} from './realm.ts';

export function startApp(bundle: string, server: string): void {
  realm.norvelServer = server;
  evaluate(readFileSync(bundle, 'utf8'), bundle);
  const surface = {rootTag: 11, initialProps: {}, fabric: true, concurrentRoot: true};
  callable.AppRegistry().runApplication('main', surface);
}
