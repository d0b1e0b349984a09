import {environments, type Environment} from './environments.ts';
import {type Field} from './field.ts';
import {fields, type Settings} from './fields.ts';

/**
 * The same server by its other name: "127.0.0.1" plays the university and "localhost" the outside world,
 * or the other way round when the page itself came from "localhost".
 */
export const outsideOf = (server: string) =>
  server.includes('//localhost')
    ? server.replace('//localhost', '//127.0.0.1')
    : server.replace('//127.0.0.1', '//localhost');

/** The record that points to a local server. */
export function localSettings(server: string, environment: Environment): Settings {
  const {flDev} = environments[environment];
  const values = Object.entries<Field<string | undefined>>(fields).map(([name, field]) => [
    name,
    flDev && field.semDesenvolvimento
      ? undefined
      : field.local.replace('{university}', server).replace('{outside}', outsideOf(server)),
  ]);
  return Object.fromEntries(values);
}
