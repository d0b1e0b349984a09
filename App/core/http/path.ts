/** An address that is safe to request. A refused one has no text: an API call then resolves with `ok` false. */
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

/** As a whole piece of a path these lead out of the folder; blanks at the end of an address are dropped. */
const isDots = (text: string) => /^\.\.? *$/.test(text);

/**
 * The only way to put values into an address: what would change the address is percent-encoded, ordinary
 * values go out unchanged, and so does a value that is an `Address` already. "." and ".." are refused, and so is a
 * missing value; an empty text is none.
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

/** A ready-made piece of an address, or a value that is percent-encoded already. */
export const raw = (text: string): Address => new Address(text, isDots(text));

/**
 * The name of a file with its folders: each part is a value of its own, the "/" between them stay. Behind a "?" it has
 * to be told so.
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
