const NUMBER = /^\+?(\d+\.?\d*|\.\d+)(e\+?\d+)?$/i;

/** Student numbers that begin with 2017 have no dash. If the text may be a CPF, use `loginNameOf`. */
export function formatUsername(typed: string): string {
  const trimmed = typed.trim();
  const number = trimmed.replaceAll('-', '');
  if (!NUMBER.test(number) || !Number.isFinite(Number(number))) return trimmed;
  const hasDash = number.length >= 7 && number.length <= 9 && !number.startsWith('2017');
  return hasDash ? `${number.slice(0, -1)}-${number.slice(-1)}` : number;
}
