const SOFT_HYPHEN = '\u00ad';
const WORD = /[a-zà-ú]+/gi;
const BETWEEN_VOWELS = /(?<=[a-zà-ú])([aeiouáâãàéêíóôõúü])([b-df-hj-np-tv-zç]+)(?=[aeiouáâãàéêíóôõúü])/gi;
/** Of the consonants "str" in "Administrar", the last two begin the next syllable. */
const SYLLABLE_START = /(?:[bcdfgptv][lr]|[cln]h|.)$/i;

/** Words that fit into a line stay whole, even if they begin near the end of one. */
export const hyphenate = (name: string, lettersPerLine = 13): string =>
  name.replace(WORD, word =>
    word.length <= lettersPerLine
      ? word
      : word.replace(BETWEEN_VOWELS, (_, vowel: string, consonants: string) => {
          const start = consonants.search(SYLLABLE_START);
          return vowel + consonants.slice(0, start) + SOFT_HYPHEN + consonants.slice(start);
        }),
  );
