/*
 * Checks which hints a password gets and in which order. Comparing the counts first also catches a
 * hint too many, which the loop over `faltas` would miss.
 */
import {validarSenhaNova} from './validarSenhaNova';

test.each([
  ['', []],
  ['abcdef', ['mais que 6 caracteres', 'um número', 'uma letra maiúscula']],
  ['Abcde1', ['mais que 6 caracteres']],
  ['Abcdef1', []],
  ['ÁBCDEF1', ['uma letra minúscula']],
  ['1234567', ['uma letra maiúscula', 'uma letra minúscula']],
])('"%s" lacks %j', (senha, faltas) => {
  const textos = validarSenhaNova(senha);
  expect(textos).toHaveLength(faltas.length);
  faltas.forEach((falta, posicao) => expect(textos[posicao]).toContain(falta));
});
