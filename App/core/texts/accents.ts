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

/** Accented letters of Portuguese, in either case, become plain lower-case letters. */
export const removerAcentos = (text: string): string => foldPortuguese(text);

/** What a search compares: without accents and capitals, nor the blank that keyboards put behind a word. */
export const searchKey = (text: string): string => removerAcentos(text.trim()).toLowerCase();

/** A text that is safe as a file name or a search key; the last "." stays, for the file's ending. */
export const removerCaracteresEspeciaisEAcentos = (text: string): string =>
  foldFileName(text)
    .replace(/\.(?=.*\.)/gs, '_')
    .replace(/[^A-Za-z0-9.]/g, '_');
