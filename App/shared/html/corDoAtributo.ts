/** The colour of an attribute: a name or a number, which may lack its "#". */
export function corDoAtributo(cor = ''): string {
  if (/^[\da-f]{6}$/i.test(cor)) return `#${cor}`;
  return /^#?\w{1,30}$/.test(cor) ? cor : '';
}
