/**
 * Finds the input tag named codInscrito, whatever the order of its attributes, and returns its
 * value; undefined if the tag is absent or its value empty.
 */
export function lerCodigoDoInscrito(pagina: string): string | undefined {
  const inputs = pagina.match(/<input\b[^>]*>/gi) ?? [];
  const input = inputs.find(elemento => /\sname=(['"])codInscrito\1/.test(elemento)) ?? '';
  return /\svalue=(['"])((?:(?!\1).)+)\1/.exec(input)?.[2];
}
