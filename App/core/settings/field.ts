export interface Field<Value extends string | undefined = string> {
  readonly form: RegExp;
  /** "{university}" and "{outside}" stand for the local server's two addresses: see `outsideOf`. */
  readonly local: string;
  readonly notInDevelopment?: Value extends undefined ? true : boolean;
}

const form = (path: string) =>
  path.endsWith('/') ? /^https:\/\/[^\s/]+\/(\S*\/)?$/ : /^https:\/\/\S*[^\s/]$/;

/** The value in a release must end in "/" if `path` does, and only then. */
export const university = (path: string): Field => ({form: form(path), local: `{university}${path}`});

export const outside = (path: string): Field => ({form: form(path), local: `{outside}${path}`});

export const text = (local: string, valid = /\S/): Field => ({form: valid, local});

/** The setting may be missing in the environments "development" and "local". */
export const notInDevelopment = (field: Field): Field<string | undefined> => ({
  ...field,
  notInDevelopment: true,
});
