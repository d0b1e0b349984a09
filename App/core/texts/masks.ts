export type Mask = (text: string) => string;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Each 9 in `pattern` stands for one digit. */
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
/** A card number has up to 19 digits. */
export const maskCard: Mask = text => mask(text, '9999 9999 9999 9999 999');

/** Address books and keyboard suggestions add the country code +55. */
export function maskPhone(text: string): string {
  const number = digitsOf(text.replace(/^\s*\+55/, ''));
  return mask(number, number.length > 10 ? '(99) 99999-9999' : '(99) 9999-9999');
}

/** The last two digits are the cents: "1500" becomes "R$ 15,00". */
export function maskMoney(text: string, {unit = 'R$ ', thousands = '.', decimal = ','} = {}): string {
  const digits = digitsOf(text);
  // After a deletion in "0,05" the text "0,0" remains, and the field could otherwise never be emptied.
  if (!digits || digits === '00') return '';
  const cents = digits.replace(/^0+/, '').padStart(3, '0');
  const whole = cents.slice(0, -2).replace(/\B(?=(\d{3})+$)/g, thousands);
  return unit + whole + decimal + cents.slice(-2);
}
