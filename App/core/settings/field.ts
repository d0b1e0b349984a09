/**
 * One setting of a build: the form that a release's value must have, and the value that stands in for it
 * while the app talks to the local server.
 */
export interface Field<Value extends string | undefined = string> {
  readonly form: RegExp;
  /** The value on the local server; "{university}" and "{outside}" become its two origins. */
  readonly local: string;
  readonly semDesenvolvimento?: Value extends undefined ? true : boolean;
}

const form = (path: string) =>
  path.endsWith('/') ? /^https:\/\/[^\s/]+\/(\S*\/)?$/ : /^https:\/\/\S*[^\s/]$/;

/** An address of the university; it ends in "/" exactly when the local path does. */
export const university = (path: string): Field => ({form: form(path), local: `{university}${path}`});

/** An address that belongs to somebody else. */
export const outside = (path: string): Field => ({form: form(path), local: `{outside}${path}`});

/** Any other text: account, key, token, number. */
export const text = (local: string, valid = /\S/): Field => ({form: valid, local});

/** The development and local records have no value for this one. */
export const semDesenvolvimento = (field: Field): Field<string | undefined> => ({
  ...field,
  semDesenvolvimento: true,
});
