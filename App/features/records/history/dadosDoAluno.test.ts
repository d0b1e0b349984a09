/*
 * Checks the text of the student's data when values are missing.
 */
import {dadosCadastrais, dadosGerais, telefone} from './dadosDoAluno';

/**
 * Flattening the lines leaves label and value pairs, which become an object keyed by label.
 */
const valores = (linhas: ReturnType<typeof dadosGerais>) => Object.fromEntries(linhas.flat());

// The code 12 has no partner name beside it, so "Polo" falls back to dashes. A serie of 0 is a
// real value and stays.
test('a record without a value keeps the separators of each line', () => {
  expect(valores(dadosGerais({codParceiro: 12, serie: 0}))).toMatchObject({
    'Aluno: ': '- -',
    'Unidade: ': ' ',
    'Polo: ': '- -',
    'Série: ': '0',
  });
  expect(valores(dadosCadastrais({endereco: 'Rua A', bairro: 'Centro'}))).toMatchObject({
    'Endereço: ': 'Rua A,  -  - Centro',
    'Expedição: ': ' / ',
    'Candidato: ': '',
    'Celular: ': '--',
  });
});

test.each([
  ['44', '99999-0000', '(44) 99999-0000'],
  [null, 30000000, '30000000'],
  ['44', '', '--'],
])('the phone of %s and %s', (ddd, numero, shown) => expect(telefone(ddd, numero)).toBe(shown));
