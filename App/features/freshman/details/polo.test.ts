/*
 * Checks how postal codes, telephone numbers and addresses are written out, above all with parts
 * missing.
 */
import {formatarCep, formatarTelefone, montarEnderecoPolo} from './polo';

// Seven digits don't fit the pattern and come back unchanged, as does a code that has its hyphen.
test.each([
  ['80010150', '80010-150'],
  [80010150, '80010-150'],
  ['80010-150', '80010-150'],
  ['8001015', '8001015'],
  ['', ''],
  [null, ''],
])('postal code %p reads %p', (cep, texto) => expect(formatarCep(cep)).toBe(texto));

// Eleven digits split 2-5-4 and ten split 2-4-4; nine stay as they are.
test.each([
  ['41987654321', '(41) 98765-4321'],
  ['4133334444', '(41) 3333-4444'],
  [4133334444, '(41) 3333-4444'],
  ['(41) 3333-4444', '(41) 3333-4444'],
  ['413333444', '413333444'],
  [undefined, ''],
])('phone %p reads %p', (telefone, texto) => expect(formatarTelefone(telefone)).toBe(texto));

// A missing part takes its separator with it.
test.each([
  [
    {
      endereco: 'Rua das Flores',
      numero: 100,
      bairro: 'Centro',
      cep: '80010150',
      municipio: 'Cidade',
      uf: 'PR',
    },
    'Rua das Flores, 100 - Centro - 80010-150 - Cidade / PR',
  ],
  [{endereco: 'Rua das Flores', numero: '', complemento: 'Sala 2'}, 'Rua das Flores - Sala 2'],
  [{municipio: 'Cidade', uf: 'PR'}, 'Cidade / PR'],
  [{endereco: null, municipio: '', uf: 'PR'}, 'PR'],
  [{}, ''],
])('the address of %j is "%s"', (polo, linha) => expect(montarEnderecoPolo(polo)).toBe(linha));
