/** The colour of an attribute, which may lack the "#". */
export const corDoAtributo = (cor = ''): string => (/^[\da-f]{6}$/i.test(cor) ? `#${cor}` : cor);
