/** Formats a text while it is being typed into a field. */
export type Mask = (text: string) => string;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Inserts the digits of `text` into `pattern`, in which each 9 stands for one digit. */
export function mask(text: string, pattern: string): string {
  const rest = [...digitsOf(text)];
  let out = '';
  for (const place of pattern) {
    if (!rest.length) break;
    out += place === '9' ? rest.shift() : place;
  }
  return out;
}

export const maskCpf: Mask = text => mask(text, '999.999.999-99');
export const maskDate: Mask = text => mask(text, '99/99/9999');
export const maskTime: Mask = text => mask(text, '99:99');
/** The pattern has room for 19 digits, the most that a card number can have. */
export const maskCard: Mask = text => mask(text, '9999 9999 9999 9999 999');

/**
 * Formats a phone number with its area code. The country code +55, which address books and keyboard suggestions add,
 * is removed.
 */
export function maskPhone(text: string): string {
  const number = digitsOf(text.replace(/^\s*\+55/, ''));
  return mask(number, number.length > 10 ? '(99) 99999-9999' : '(99) 9999-9999');
}

/**
 * Formats an amount while it is being typed. The last two digits are the cents: "1500" becomes "R$ 15,00". An empty
 * text stays empty.
 */
export function maskMoney(text: string, {unit = 'R$ ', thousands = '.', decimal = ','} = {}): string {
  const digits = digitsOf(text);
  // If the student deletes a character of "0,00" or "0,05", "0,0" remains. That counts as empty, because the student
  // could otherwise never clear the field.
  if (!digits || digits === '00') return '';
  const cents = digits.replace(/^0+/, '').padStart(3, '0');
  const whole = cents.slice(0, -2).replace(/\B(?=(\d{3})+$)/g, thousands);
  return unit + whole + decimal + cents.slice(-2);
}
