/*
 * Covers the two pure helpers of the payment: reading the code from the page, and choosing the way
 * to pay.
 */
import {escolherForma} from './escolherForma';
import {lerCodigoDoInscrito} from './lerCodigoDoInscrito';

// The pages vary in quotes, letter case and attribute order, and place other inputs around the
// right one to show that their values aren't picked up.
test.each([
  ["<p><input type='hidden' name='codInscrito' value='123'></p>", '123'],
  [
    "<input value='5' name='outro'><input type='hidden' value='123' name='codInscrito' /><input value='6'>",
    '123',
  ],
  ['<INPUT type="hidden" name="codInscrito" value="A/1">', 'A/1'],
  ["<input type='text' name='outro' value='5'> codInscrito", undefined],
  ["<input name='codInscrito' value='' id='inscrito'>", undefined],
  ['{"erro": true}', undefined],
])('the number on the payment page %s', (pagina, codigo) => {
  expect(lerCodigoDoInscrito(pagina)).toBe(codigo);
});

/**
 * The id repeats the number of instalments, so an expected "f2" names the row built with 2.
 */
const forma = (nrParcelas: number | string | null) => ({idFormaPgto: `f${nrParcelas}`, nrParcelas});
test.each([
  ['fewest instalments first', {numRows: 3, '0': forma('10'), '1': forma('2'), '2': forma(12)}, 'f2'],
  ['one that tells no number last', {numRows: 2, '0': forma(null), '1': forma('2')}, 'f2'],
  ['none at all first', {numRows: 2, '0': forma(1), '1': forma(0)}, 'f0'],
  ['no rows', {numRows: 0}, undefined],
])('the way to pay: %s', (_, linhas, id) => expect(escolherForma(linhas)?.idFormaPgto).toBe(id));
