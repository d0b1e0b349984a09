/*
 * Checks the pure rules behind the library screen without rendering it: which libraries are listed
 * and in what order, how much of an address reaches the log, and which failure text may be shown.
 */
import {bibliotecasDe, detalheDaFalha, enderecoNoLog} from './bibliotecas';

/**
 * The key of the first library in the catalogue does not start with this, so the test below writes
 * it out in full.
 */
const BIBLIOTECAS = 'MENU_LATERAL_ALUNO_BIBLIOTECAS_';

test('permitted libraries keep the order of the catalogue, whatever that of the permissions', () => {
  // The order differs from the catalogue on purpose. A permission set to false and one that is
  // missing both leave the library out.
  const permissoes = {
    [`${BIBLIOTECAS}MINHA_BIBLIOTECA`]: true,
    [`${BIBLIOTECAS}BIBLIOTECA_JAYPEE`]: false,
    [`${BIBLIOTECAS}BIBLIOTECA_DROVENALIA`]: true,
    MENU_LATERAL_ALUNO_BIBLIOTECA_DIGITAL_DROVENALIA: true,
  };
  const bibliotecas = bibliotecasDe(permissoes, '123456-7');
  expect(bibliotecas.map(({dsLabel}) => dsLabel)).toEqual([
    'Biblioteca Digital Drovenalia',
    'Biblioteca Drovenalia',
    'Minha Biblioteca',
  ]);
  // The user code ends up in the link of the second library; the call below leaves it out and gets
  // no library without permissions.
  expect(bibliotecas[1].dsLink).toMatch(/\/lyceump\/aonline\/solicitacao\/index\.php\?username=123456-7$/);
  expect(bibliotecasDe({})).toEqual([]);
});

// The user and password before the host are dropped but the port stays, and an '@' behind '#'
// belongs to neither. A reserved address without a scheme is logged as an empty text.
test.each([
  [true, 'https://b.example/entrar?token=1', 'https://b.example'],
  [true, 'https://ana:1@b.example:8443?token=1', 'https://b.example:8443'],
  [true, 'https://b.example#token@1', 'https://b.example'],
  [true, 'b.example/entrar?token=1', ''],
  [false, 'https://b.example/entrar?q=1', 'https://b.example/entrar?q=1'],
])('reserved %p: the log learns of %s only %s', (flReservada, endereco, logged) =>
  expect(
    enderecoNoLog(
      {key: 'MENU_LATERAL_ALUNO_BIBLIOTECAS_MINHA_BIBLIOTECA', dsLabel: '', flReservada},
      endereco,
    ),
  ).toBe(logged),
);

// Both a message and a textual pretty are needed. Null entries, a missing list and bodies that are
// no object give undefined instead of throwing.
test.each([
  [{errors: [{message: 'SEM_CADASTRO', pretty: 'Procure a secretaria.'}]}, 'Procure a secretaria.'],
  [{errors: [{message: 'SEM_CADASTRO'}]}, undefined],
  [{errors: [{message: 'SEM_CADASTRO', pretty: null}]}, undefined],
  [{errors: [{pretty: 'Procure a secretaria.'}]}, undefined],
  [{errors: [null]}, undefined],
  [{}, undefined],
  ['<html>', undefined],
  [undefined, undefined],
])('the detail of %p: %p', (body, detalhe) => expect(detalheDaFalha(body)).toBe(detalhe));
