const SOFT_HYPHEN = '\u00ad';
const PALAVRA = /[a-zà-ú]+/gi;
const ENTRE_VOGAIS = /(?<=[a-zà-ú])([aeiouáâãàéêíóôõúü])([b-df-hj-np-tv-zç]+)(?=[aeiouáâãàéêíóôõúü])/gi;
/** The consonants that begin the next syllable: of "str" in "Administrar" the "tr". */
const INICIO_DA_SILABA = /(?:[bcdfgptv][lr]|[cln]h|.)$/i;

/**
 * A name for a narrow tile: words of more letters than fit in its line may be divided, between syllables only. Shorter
 * ones stay whole; they would be divided too, just to fill a line.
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
