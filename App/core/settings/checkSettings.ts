/*
 * Compares given values with `fields` and returns a message for each problem: first missing or
 * malformed settings, then unknown names. An empty list means that all fit.
 */
import {type Environment, environments} from './environments.ts';
import {type Field} from './field.ts';
import {fields} from './fields.ts';

/** The result names the wrong settings, but never shows their values, which may be secret. */
export function checkSettings(values: Readonly<Record<string, unknown>>, environment: Environment): string[] {
  const {flDev} = environments[environment];
  const wrong = Object.entries<Field<string | undefined>>(fields).flatMap(([name, field]) => {
    const value = values[name];
    if (value === undefined || value === '')
      return flDev && field.notInDevelopment ? [] : [`${name} is missing`];
    // A setting that may be missing in development must still match its form if it is there. A
    // number is malformed even if its digits would match.
    return typeof value === 'string' && field.form.test(value) ? [] : [`${name} is malformed: ${field.form}`];
  });
  const unknown = Object.keys(values).filter(name => !(name in fields));
  return [...wrong, ...unknown.map(name => `${name} is no setting`)];
}
