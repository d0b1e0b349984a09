const SOFT_HYPHEN = '\u00ad';
const PALAVRA = /[a-zà-ú]+/gi;
const ENTRE_VOGAIS = /(?<=[a-zà-ú])([aeiouáâãàéêíóôõúü])([b-df-hj-np-tv-zç]+)(?=[aeiouáâãàéêíóôõúü])/gi;
/**
 * Finds where the next syllable begins within a group of consonants. In "Administrar" the group is "str", and the
 * next syllable begins with "tr".
 */
const INICIO_DA_SILABA = /(?:[bcdfgptv][lr]|[cln]h|.)$/i;

/**
 * Allows line breaks within the long words of a name that is shown in a narrow tile, but only between syllables.
 * Words of up to `cabem` letters fit into a line and stay whole: they would otherwise be divided too, just to fill a
 * line.
 */
export const dividirPalavras = (nome: string, cabem = 13): string =>
  nome.replace(PALAVRA, palavra =>
    palavra.length <= cabem
      ? palavra
      : palavra.replace(ENTRE_VOGAIS, (_, vogal: string, consoantes: string) => {
          const inicio = consoantes.search(INICIO_DA_SILABA);
          return vogal + consoantes.slice(0, inicio) + SOFT_HYPHEN + consoantes.slice(inicio);
        }),
  );
