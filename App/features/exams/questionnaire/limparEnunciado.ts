// Quick on any text, as all patterns for texts of others must be.
const TAG = /<[a-z](?:"[^"]*"|'[^']*'|[^"'<>])*>/gi;
const ESTILO = /\sstyle\s*=\s*(?:"[^"]*"|'[^']*')/i;
const DISTANCIA = /(?:margin|padding).+?;/;

/** Takes the first margin or padding, which was meant for a wide page, out of a statement's styles. */
export function limparEnunciado(html: string): string {
  let flLimpo = false;
  return html.replace(TAG, tag => {
    if (flLimpo) return tag;
    const limpa = tag.replace(ESTILO, estilo => estilo.replace(DISTANCIA, ''));
    flLimpo = limpa !== tag;
    return limpa;
  });
}
