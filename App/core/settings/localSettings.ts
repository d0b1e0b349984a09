import {type Environment, environments} from './environments.ts';
import {type Field} from './field.ts';
import {fields, type Settings} from './fields.ts';

/**
 * Gives the address that stands for other companies' servers. The local server plays both the university and all
 * other companies. So that the app still treats them as different servers, it reaches the university as "127.0.0.1"
 * and the others as "localhost". If the page itself was opened from "localhost", the two names are exchanged.
 */
export const outsideOf = (server: string) =>
  server.includes('//localhost')
    ? server.replace('//localhost', '//127.0.0.1')
    : server.replace('//127.0.0.1', '//localhost');

/** The settings of an app that talks to the local server. */
export function localSettings(server: string, environment: Environment): Settings {
  const {flDev} = environments[environment];
  const values = Object.entries<Field<string | undefined>>(fields).map(([name, field]) => [
    name,
    flDev && field.notInDevelopment
      ? undefined
      : field.local.replace('{university}', server).replace('{outside}', outsideOf(server)),
  ]);
  return Object.fromEntries(values);
}
