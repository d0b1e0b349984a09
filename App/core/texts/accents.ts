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

/** "Água" becomes "agua", but capitals without an accent stay capitals. */
export const removerAcentos = (text: string): string => foldPortuguese(text);

/** Trimmed, because keyboards add a blank after a completed word. */
export const searchKey = (text: string): string => removerAcentos(text.trim()).toLowerCase();

/** Of several dots only the last one stays, for the file's extension. */
export const removerCaracteresEspeciaisEAcentos = (text: string): string =>
  foldFileName(text)
    .replace(/\.(?=.*\.)/gs, '_')
    .replace(/[^A-Za-z0-9.]/g, '_');
