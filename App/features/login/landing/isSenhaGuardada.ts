export interface Senha {
  texto: string;
  /** A stored password must never be shown: somebody else may be holding the phone. */
  flGuardada: boolean;
}

function emComum(texto: string, outro: string): number {
  const menor = Math.min(texto.length, outro.length);
  let inicio = 0;
  while (inicio < menor && texto[inicio] === outro[inicio]) inicio += 1;
  let fim = 0;
  while (fim < menor - inicio && texto.at(-1 - fim) === outro.at(-1 - fim)) fim += 1;
  return inicio + fim;
}

/** Whether somebody who doesn't know the stored password could read it in the field. */
export function isSenhaGuardada(texto: string, antes: Senha, guardada = ''): boolean {
  // The first letter typed should replace the whole text, but very fast typing may replace only a part.
  if (antes.flGuardada) return emComum(texto, guardada) * 2 > guardada.length;
  // The stored password may show if typed letter by letter, but not if it comes back at once, as by an undo.
  return texto === guardada && texto.length - emComum(texto, antes.texto) > 1;
}
