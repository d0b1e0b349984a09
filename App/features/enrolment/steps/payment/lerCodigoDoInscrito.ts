/** The number that the bank slip is made for: the value of the payment page's own `input` element for it. */
export function lerCodigoDoInscrito(pagina: string): string | undefined {
  const inputs = pagina.match(/<input\b[^>]*>/gi) ?? [];
  const input = inputs.find(elemento => /\sname=(['"])codInscrito\1/.test(elemento)) ?? '';
  return /\svalue=(['"])((?:(?!\1).)+)\1/.exec(input)?.[2];
}
