export interface Senha {
  texto: string;
  /**
   * True if the text is the password stored on the phone. It can be used to sign in, but must never be shown, because
   * somebody else may be holding the phone.
   */
  flGuardada: boolean;
}

/** Counts the characters that two texts have in common at their beginning and at their end. */
function emComum(texto: string, outro: string): number {
  const menor = Math.min(texto.length, outro.length);
  let inicio = 0;
  while (inicio < menor && texto[inicio] === outro[inicio]) inicio += 1;
  let fim = 0;
  while (fim < menor - inicio && texto.at(-1 - fim) === outro.at(-1 - fim)) fim += 1;
  return inicio + fim;
}

/**
 * Tells whether the text of the password field must stay hidden after a change. The text must stay hidden if somebody
 * who doesn't know the stored password could read it there.
 */
export function isSenhaGuardada(texto: string, antes: Senha, guardada = ''): boolean {
  // While the field contains the stored password, the whole text is selected, so the first letter typed should
  // replace all of it. With very fast typing only a part may be replaced. So the text stays hidden while more than
  // half of the stored password is left.
  if (antes.flGuardada) return emComum(texto, guardada) * 2 > guardada.length;
  // Somebody who types the stored password letter by letter knows it, and may see it. If the whole password appears
  // at once, for instance because the student has undone a change, it stays hidden.
  return texto === guardada && texto.length - emComum(texto, antes.texto) > 1;
}
