/**
 * Describes one setting: the format that its value must have in a release, and the value used with the local server.
 */
export interface Field<Value extends string | undefined = string> {
  readonly form: RegExp;
  /**
   * The value used with the local server. "{university}" and "{outside}" are replaced with the local server's two
   * addresses.
   */
  readonly local: string;
  readonly notInDevelopment?: Value extends undefined ? true : boolean;
}

const form = (path: string) =>
  path.endsWith('/') ? /^https:\/\/[^\s/]+\/(\S*\/)?$/ : /^https:\/\/\S*[^\s/]$/;

/**
 * The address of a page or service of the university. Its value must end in "/" if `path` does, and must not if
 * `path` doesn't.
 */
export const university = (path: string): Field => ({form: form(path), local: `{university}${path}`});

/** The address of a page or service that doesn't belong to the university. */
export const outside = (path: string): Field => ({form: form(path), local: `{outside}${path}`});

/** Any other text, such as an account name, a key or a phone number. */
export const text = (local: string, valid = /\S/): Field => ({form: valid, local});

/** Marks a setting that has no value in the environments "development" and "local". */
export const notInDevelopment = (field: Field): Field<string | undefined> => ({
  ...field,
  notInDevelopment: true,
});
