/** With a refused address the request fails without being sent. */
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

/** "." and ".." would change the address's folder, even with blanks after them, which servers ignore. */
const isDots = (text: string) => /^\.\.? *$/.test(text);

/** Encodes each value, but not an `Address`. A missing value, "." and ".." make the request fail. */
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

/** For a finished part of an address, which `path` mustn't encode. */
export const raw = (text: string): Address => new Address(text, isDots(text));

/** Keeps the "/" between the folders. */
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
