/**
 * The address of a request. `path` creates it and checks its values. If a value isn't allowed, the address is marked
 * as refused, and the request fails without being sent.
 */
export class Address {
  readonly text: string;
  readonly refused: boolean;

  constructor(text: string, refused = false) {
    this.text = refused ? '' : text;
    this.refused = refused;
  }

  toString(): string {
    return this.text;
  }
}

export type AddressValue = Address | string | number | boolean | null | undefined;

const CHANGES_PATH = /[/\\?#%\u0000-\u001f\u007f-\u009f]/g;
const CHANGES_QUERY = /[/\\?#%&+=\u0000-\u001f\u007f-\u009f]/g;

/**
 * Whether a value is "." or "..", which would lead into another folder of the server. Blanks after the dots don't
 * change that, because servers ignore them.
 */
const isDots = (text: string) => /^\.\.? *$/.test(text);

/**
 * Builds the address of a request from a template: path`/curso/${cdCurso}`. Use it for every value in an address.
 *
 * 1. Characters that would change the address, such as "/" or "?", are percent-encoded.
 * 2. A value that is already an `Address` is inserted unchanged.
 * 3. A missing value, "." and ".." are refused: see `Address`. An empty text is allowed.
 */
export function path(pieces: TemplateStringsArray, ...values: AddressValue[]): Address {
  let text = pieces[0];
  let refused = false;
  values.forEach((value, index) => {
    const address = value instanceof Address ? value : encode(value, text.includes('?'));
    refused ||= address.refused;
    text += address.text + pieces[index + 1];
  });
  return new Address(text, refused);
}

/** Marks a text as a finished part of an address, so that `path` doesn't encode it. */
export const raw = (text: string): Address => new Address(text, isDots(text));

/**
 * Encodes the path of a file for an address, but keeps the "/" between the folders. Pass `inQuery` if the path stands
 * after the "?" of the address.
 */
export function filePath(name: string, inQuery = false): Address {
  const parts = name.split('/').map(part => encode(part, inQuery));
  return new Address(
    parts.join('/'),
    parts.some(part => part.refused),
  );
}

function encode(value: Exclude<AddressValue, Address>, inQuery: boolean): Address {
  if (value === null || value === undefined) return new Address('', true);
  const text = String(value).replace(inQuery ? CHANGES_QUERY : CHANGES_PATH, encodeURIComponent);
  return new Address(text, isDots(String(value)));
}
