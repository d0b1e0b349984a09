/*
 * Runs typed, pasted and half-deleted texts through the masks in one table. A row holds its title,
 * the mask, the text in the field and what the field must show next.
 */
import {mask, maskCard, maskCpf, maskDate, maskMoney, maskPhone} from './masks';

/**
 * `hour` and `entry` fix the further arguments, so that the table can call them with the text
 * alone.
 */
const hour = (text: string) => mask(text, '99:99');
const entry = (text: string) => maskMoney(text, {unit: 'R$', thousands: ' ', decimal: '.'});

// "529." must become "529": a mask writes punctuation only when another digit follows, or deleting
// could never get past the dot. Surplus digits are dropped, as in the date. Amounts are read anew
// from all digits, so "R$ 1,2" becomes 12 cents.
test.each([
  ['a CPF', maskCpf, '5299822472', '529.982.247-2'],
  ['a pasted CPF', maskCpf, ' CPF 529.982.247-25;', '529.982.247-25'],
  ['a CPF that lost its last digit', maskCpf, '529.', '529'],
  ['a date', maskDate, '100320019', '10/03/2001'],
  ['a card', maskCard, '4111111111111111', '4111 1111 1111 1111'],
  ['a landline', maskPhone, '4733001000', '(47) 3300-1000'],
  ['a mobile phone', maskPhone, '(47) 9330-01000', '(47) 93300-1000'],
  ['a pasted phone with its country', maskPhone, '+55 47 93300-1000', '(47) 93300-1000'],
  ['a phone from the area 55', maskPhone, '55933001000', '(55) 93300-1000'],
  ['letters', hour, 'meio-dia', ''],
  ['an hour', hour, '0830', '08:30'],
  ['an amount', maskMoney, 'R$ 1.234,567', 'R$ 12.345,67'],
  ['a first digit', maskMoney, '5', 'R$ 0,05'],
  ['a deleted digit', maskMoney, 'R$ 1,2', 'R$ 0,12'],
  ['the last digit deleted', maskMoney, 'R$ 0,0', ''],
  ['an empty amount', maskMoney, '', ''],
  ['an amount of its own look', entry, '102000', 'R$1 020.00'],
])('%s', (_, mascara, typed, shown) => expect(mascara(typed)).toBe(shown));
