/**
 * Validates CPF and CNPJ numbers and lays out CPFs and postal codes. The validators drop
 * punctuation but keep letters, so a stray letter makes a CPF fail instead of vanishing. The
 * formatters keep only digits and check nothing.
 */
const onlyDigits = (text: unknown) => String(text ?? '').replace(/\D/g, '');
const onlyLettersAndDigits = (text: string) => text.replace(/[^A-Za-z0-9]/g, '');

/**
 * Eleven equal digits are refused here because they can pass the sums: for 1 the sum is 45, and 45
 * % 11 is 1.
 */
const CPF = /^(?!(\d)\1{10})\d{11}$/;
const ONE_DIGIT_REPEATED = /^(\d)\1*$/;

export function validarCpf(text: string | null | undefined = ''): boolean {
  const cpf = onlyLettersAndDigits(text ?? '');
  if (!CPF.test(cpf)) return false;
  const digits = Array.from(cpf, Number);
  // Nine digits from `from` on get the weights 1 to 9, and a remainder of 10 counts as 0. For
  // 529.982.247-25 the sums are 233 and 203, which give 2 and 5.
  const check = (from: number) =>
    (digits.slice(from, from + 9).reduce((sum, digit, index) => sum + digit * (index + 1), 0) % 11) % 10;
  return check(0) === digits[9] && check(1) === digits[10];
}

/** Newer company numbers may contain letters. */
export function validarCNPJ(text: string | null | undefined): boolean {
  const cnpj = onlyLettersAndDigits(text ?? '').toUpperCase();
  if (cnpj.length !== 14 || ONE_DIGIT_REPEATED.test(cnpj)) return false;
  // The second check digit is computed over 13 characters, including the first check digit as
  // typed.
  return cnpj.endsWith(cnpjCheck(cnpj.slice(0, 12)) + cnpjCheck(cnpj.slice(0, 13)));
}

/**
 * Subtracting 48 turns "0" to "9" into 0 to 9 and "A" into 17, so letters must be capitals by now.
 */
function cnpjCheck(text: string): string {
  // Counted from the right, the weights go from 2 to 9 and then start again.
  const sum = Array.from(text)
    .reverse()
    .reduce((total, character, index) => total + (character.charCodeAt(0) - 48) * ((index % 8) + 2), 0);
  return String(sum % 11 < 2 ? 0 : 11 - (sum % 11));
}

/**
 * Fewer than 11 digits stay without punctuation, and surplus digits stay at the end.
 */
export const formataCPF = (text: string | number | null | undefined = ''): string =>
  onlyDigits(text).replace(/^(\d{3})(\d{3})(\d{3})(\d{2})/, '$1.$2.$3-$4');

export const formatarCep = (text: string | number | null | undefined): string =>
  onlyDigits(text)
    .slice(0, 8)
    .replace(/^(\d{5})(\d)/, '$1-$2');
