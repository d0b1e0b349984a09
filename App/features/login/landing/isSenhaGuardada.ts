export interface Senha {
  texto: string;
  /**
   * True if the text is the password stored on the phone. It can be used to sign in, but must never be shown, because
   * somebody else may be holding the phone.
   */
  flGuardada: boolean;
}

/** How many characters two texts have in common at their beginning and at their end. */
function emComum(texto: string, outro: string): number {
  const menor = Math.min(texto.length, outro.length);
  let inicio = 0;
  while (inicio < menor && texto[inicio] === outro[inicio]) inicio += 1;
  let fim = 0;
  while (fim < menor - inicio && texto.at(-1 - fim) === outro.at(-1 - fim)) fim += 1;
  return inicio + fim;
}

/**
 * Tells whether the field's text has to stay hidden after a change, because it would show the stored password to
 * somebody who doesn't know it.
 */
export function isSenhaGuardada(texto: string, antes: Senha, guardada = ''): boolean {
  // The stored password is always selected as a whole, so a change replaces all of it. But a very fast second change
  // can hit its middle. The text stays hidden while more than half of the password is left.
  if (antes.flGuardada) return emComum(texto, guardada) * 2 > guardada.length;
  // Somebody who types the password letter by letter knows it, and may see it. If it appears all at once, for
  // instance because a change was undone, it stays hidden.
  return texto === guardada && texto.length - emComum(texto, antes.texto) > 1;
}
