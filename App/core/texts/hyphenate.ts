const SOFT_HYPHEN = '\u00ad';
const WORD = /[a-zà-ú]+/gi;
const BETWEEN_VOWELS = /(?<=[a-zà-ú])([aeiouáâãàéêíóôõúü])([b-df-hj-np-tv-zç]+)(?=[aeiouáâãàéêíóôõúü])/gi;
/**
 * Finds where the next syllable begins within a group of consonants. In "Administrar" the group is "str", and the
 * next syllable begins with "tr".
 */
const SYLLABLE_START = /(?:[bcdfgptv][lr]|[cln]h|.)$/i;

/**
 * Allows line breaks within the long words of a name that is shown in a narrow tile, but only between syllables.
 * Words of up to `lettersPerLine` letters fit into a line and get no line breaks. Otherwise such a word would also be
 * divided, just because it begins near the end of a line.
 */
export const hyphenate = (name: string, lettersPerLine = 13): string =>
  name.replace(WORD, word =>
    word.length <= lettersPerLine
      ? word
      : word.replace(BETWEEN_VOWELS, (_, vowel: string, consonants: string) => {
          const start = consonants.search(SYLLABLE_START);
          return vowel + consonants.slice(0, start) + SOFT_HYPHEN + consonants.slice(start);
        }),
  );
