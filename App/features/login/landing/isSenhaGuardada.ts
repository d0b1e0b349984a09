export interface Senha {
  texto: string;
  /** The stored password can be used here, but not read: it may be somebody else's phone. */
  flGuardada: boolean;
}

/** How many letters two texts share, counted from both of their ends. */
function emComum(texto: string, outro: string): number {
  const menor = Math.min(texto.length, outro.length);
  let inicio = 0;
  while (inicio < menor && texto[inicio] === outro[inicio]) inicio += 1;
  let fim = 0;
  while (fim < menor - inicio && texto.at(-1 - fim) === outro.at(-1 - fim)) fim += 1;
  return inicio + fim;
}

/** Whether a changed text still tells the stored password to somebody who doesn't know it. */
export function isSenhaGuardada(texto: string, antes: Senha, guardada = ''): boolean {
  // A quick finger may change it in its middle, before the whole of it is selected again.
  if (antes.flGuardada) return emComum(texto, guardada) * 2 > guardada.length;
  // Only whoever types it letter by letter knows it. An undone change, for instance, brings it back at once.
  return texto === guardada && texto.length - emComum(texto, antes.texto) > 1;
}
