/** Lays out what is being typed into a field. */
export type Mascara = (text: string) => string;

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Lays the digits of `text` into `pattern`, where each 9 stands for one digit. */
export function mask(text: string, pattern: string): string {
  const rest = [...digitsOf(text)];
  let out = '';
  for (const place of pattern) {
    if (!rest.length) break;
    out += place === '9' ? rest.shift() : place;
  }
  return out;
}

export const maskCpf: Mascara = text => mask(text, '999.999.999-99');
export const maskDate: Mascara = text => mask(text, '99/99/9999');
export const maskHora: Mascara = text => mask(text, '99:99');
/** Cards have up to 19 digits. */
export const maskCard: Mascara = text => mask(text, '9999 9999 9999 9999 999');

/** A number with its area code. The phone's own address book and its suggestions put the country before it. */
export function maskPhone(text: string): string {
  const number = digitsOf(text.replace(/^\s*\+55/, ''));
  return mask(number, number.length > 10 ? '(99) 99999-9999' : '(99) 9999-9999');
}

/** An amount whose last two digits are the cents: "1500" is 15,00. Nothing typed stays nothing. */
export function maskMoney(text: string, {unit = 'R$ ', thousands = '.', decimal = ','} = {}): string {
  const digits = digitsOf(text);
  // Of "0,00" and of "0,05" a deletion leaves "0,0".
  if (!digits || digits === '00') return '';
  const cents = digits.replace(/^0+/, '').padStart(3, '0');
  const whole = cents.slice(0, -2).replace(/\B(?=(\d{3})+$)/g, thousands);
  return unit + whole + decimal + cents.slice(-2);
}
