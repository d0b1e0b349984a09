/**
 * Returns the message to show, or `undefined` if the name may be used. The first hyphen isn't
 * counted: '1234-5' has length 5 and passes, '123-4' has 4 and fails.
 */
export function validarLogin(username: string): string | undefined {
  if (!username) return 'Campo R.A. ou CPF é obrigatório';
  const {length} = username.replace('-', '');
  if (length < 5 || length > 20) return 'Campo R.A. deve conter entre 5 à 20 caracteres';
  return undefined;
}
