import {type Environment, environments} from './environments.ts';
import {type Field} from './field.ts';
import {fields, type Settings} from './fields.ts';

/** The same server counts as another one under its second name, and so plays all other companies. */
export const outsideOf = (server: string) =>
  server.includes('//localhost')
    ? server.replace('//localhost', '//127.0.0.1')
    : server.replace('//127.0.0.1', '//localhost');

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
