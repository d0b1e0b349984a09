/**
 * Describes one setting: the format that its value must have in a release, and the value used in development, when
 * the app talks to the server in `local-server/`.
 */
export interface Field<Value extends string | undefined = string> {
  readonly form: RegExp;
  /**
   * The value used in development. The local server plays both the university and all other companies, and has an
   * address for each of the two roles. These addresses replace "{university}" and "{outside}".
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
