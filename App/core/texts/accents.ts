const PORTUGUESE = {a: 'áàãâ', e: 'éèê', i: 'íìî', o: 'óòôõ', u: 'úùûü', c: 'ç', n: 'ñ'};
const FILE_NAMES = {a: 'áàãâä', e: 'éèêë', i: 'íìîï', o: 'óòõôö', u: 'úùûü', c: 'ç'};

const foldWith = (table: Record<string, string>) => {
  const plain = new Map(
    Object.entries(table).flatMap(([letter, accented]) =>
      Array.from(accented + accented.toUpperCase(), character => [character, letter] as const),
    ),
  );
  return (text: string) => text.replace(/[^\u0000-\u007f]/g, character => plain.get(character) ?? character);
};

const foldPortuguese = foldWith(PORTUGUESE);
const foldFileName = foldWith(FILE_NAMES);

/**
 * Replaces each accented Portuguese letter with the plain lower-case letter, even if it is a capital: "Água" becomes
 * "agua". Letters without an accent stay as they are.
 */
export const removerAcentos = (text: string): string => foldPortuguese(text);

/**
 * The form in which a search compares texts: without accents, capitals and blanks at either end. Keyboards add a
 * blank after a completed word.
 */
export const searchKey = (text: string): string => removerAcentos(text.trim()).toLowerCase();

/**
 * Makes a text safe as a file name: removes the accents, and replaces all characters except letters, digits and dots
 * with "_". Of several dots only the last one stays, for the file's extension.
 */
export const removerCaracteresEspeciaisEAcentos = (text: string): string =>
  foldFileName(text)
    .replace(/\.(?=.*\.)/gs, '_')
    .replace(/[^A-Za-z0-9.]/g, '_');
