/** Files of these types may rightly contain a web page or a JSON record. */
const PAGE_BY_NAME = /\.(?:x?html?|txt|md|xml|svg|json|ipynb|php|aspx?|jsp|vue)$/i;
/** Office programs also save documents as web pages with this text, under names such as "ata.doc". */
const OFFICE = /urn:schemas-microsoft-com:office/;
const BLANKS = '^(?:ï»¿)?\\s*';
const PAGE = new RegExp(
  `${BLANKS}(?:<\\?xml[^>]*>\\s*)?<(?:!--|!doctype html|(?:html|head|title|meta|body|script|div|center|h\\d|p|br|b)\\b)`,
  'i',
);
const RECORD = new RegExp(`${BLANKS}(?:{\\s*["}]|\\[\\s*["{[\\]])`);

export const isPageByName = (name: string): boolean => PAGE_BY_NAME.test(name);

/** Some servers answer with an error page instead of the file and still report a success. */
export function fitsName(name: string, start: string): boolean {
  if (!start) return false;
  if (/\.pdf$/i.test(name)) return start.includes('%PDF');
  return isPageByName(name) || OFFICE.test(start) || !(PAGE.test(start) || RECORD.test(start));
}

const START_LENGTH = 1024;

export const startOf = (bytes: Uint8Array): string => String.fromCharCode(...bytes.subarray(0, START_LENGTH));
