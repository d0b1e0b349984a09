/**
 * Each rule stands beside the text shown when it fails, and texts keep this order. With `u` an
 * emoji counts as one character, and with `s` a line break counts too.
 */
const regras: [RegExp, string][] = [
  [/^.{7,}$/su, 'A senha precisa conter mais que 6 caracteres'],
  [/[0-9]/, 'A senha precisa conter ao menos um número'],
  [/[A-Z]/, 'A senha precisa conter ao menos uma letra maiúscula'],
  [/[a-z]/, 'A senha precisa conter ao menos uma letra minúscula'],
];

/** Only hints: the server decides which passwords it accepts. */
export const validarSenhaNova = (senha: string): string[] =>
  senha ? regras.filter(([regra]) => !regra.test(senha)).map(([, texto]) => texto) : [];
