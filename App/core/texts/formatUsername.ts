const NUMBER = /^\+?(\d+\.?\d*|\.\d+)(e\+?\d+)?$/i;

/**
 * The login name of what a student typed: a registration number has a dash before its last digit, whether it
 * was typed with it or not, except the newer ones that begin with 2017. For a CPF ask `nomeDeLogin`.
 */
export function formatUsername(typed: string): string {
  const trimmed = typed.trim();
  const number = trimmed.replaceAll('-', '');
  if (!NUMBER.test(number) || !Number.isFinite(Number(number))) return trimmed;
  const hasDash = number.length >= 7 && number.length <= 9 && !number.startsWith('2017');
  return hasDash ? `${number.slice(0, -1)}-${number.slice(-1)}` : number;
}
