/*
 * Tests the checks of the personal data and the splitting of a name. Each row changes a few fields
 * of a valid set and names the message it expects, or undefined if the data pass.
 */
import {separarNome, validarDadosPessoais} from './validarDadosPessoais';

/**
 * Valid in every field, so a message can only come from the change in the row.
 */
const certos = {
  nomeCompleto: 'Maria da Silva',
  cpf: '529.982.247-25',
  telefone: '(44) 99999-1234',
  email: 'maria@exemplo.example',
};

// Rows with several wrong fields fix the order: a wrong CPF is reported before an empty phone
// number.
test.each([
  [{}, undefined],
  [{nomeCompleto: 'Ana'}, undefined],
  [{nomeCompleto: 'A'.repeat(40)}, undefined],
  [{nomeCompleto: 'An', cpf: '1', email: ''}, 'Campo Nome dever ter mais que 3 e menos que 40 caracteres'],
  [{nomeCompleto: 'A'.repeat(41)}, 'Campo Nome dever ter mais que 3 e menos que 40 caracteres'],
  [{cpf: '529.982.247-2'}, 'Por favor insira um CPF válido'],
  [{cpf: '529.982.247-26', telefone: ''}, 'Por favor insira um CPF válido'],
  [{cpf: '111.111.111-11'}, 'Por favor insira um CPF válido'],
  [{telefone: '(44) 3333-1234'}, undefined],
  [{telefone: '(44) 3333-123'}, 'Por favor insira um telefone válido'],
  [{email: 'maria@exemplo'}, 'Por favor insira um email válido'],
])('%j: %s', (mudanca, mensagem) => {
  expect(validarDadosPessoais({...certos, ...mudanca})?.mensagem).toBe(mensagem);
});

// A single word counts as the last name.
test.each([
  ['Maria da Silva', 'Maria da', 'Silva'],
  ['Maria', '', 'Maria'],
])('%s', (nome, first_name, last_name) => {
  expect(separarNome(nome)).toEqual({first_name, last_name});
});
