import {environments, type Environment} from './environments.ts';
import {type Field} from './field.ts';
import {fields, type Settings} from './fields.ts';

/**
 * The record that points to a local server. "127.0.0.1" plays the university and "localhost" the outside world,
 * or the other way round when the page itself came from "localhost".
 */
export function localSettings(server: string, environment: Environment): Settings {
  const elsewhere = server.includes('//localhost')
    ? server.replace('//localhost', '//127.0.0.1')
    : server.replace('//127.0.0.1', '//localhost');
  const {flDev} = environments[environment];
  const values = Object.entries<Field<string | undefined>>(fields).map(([name, field]) => [
    name,
    flDev && field.semDesenvolvimento
      ? undefined
      : field.local.replace('{university}', server).replace('{outside}', elsewhere),
  ]);
  return Object.fromEntries(values);
}
