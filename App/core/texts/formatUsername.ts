const NUMBER = /^\+?(\d+\.?\d*|\.\d+)(e\+?\d+)?$/i;

/**
 * Converts a typed registration number into the login name: with a dash before the last digit, even if the student
 * left it out. The newer numbers that begin with 2017 have no dash. For a text that may also be a CPF use
 * `loginNameOf`.
 */
export function formatUsername(typed: string): string {
  const trimmed = typed.trim();
  const number = trimmed.replaceAll('-', '');
  if (!NUMBER.test(number) || !Number.isFinite(Number(number))) return trimmed;
  const hasDash = number.length >= 7 && number.length <= 9 && !number.startsWith('2017');
  return hasDash ? `${number.slice(0, -1)}-${number.slice(-1)}` : number;
}
