/*
 * Checks the guardian's form rules without rendering anything: which input counts as valid, which
 * hint names the missing fields, what is sent and how typed digits are laid out. The cases start
 * from one complete record and change only the fields they are about, so a differing result comes
 * from those fields.
 */
import {
  conferirResponsavel,
  type Formulario,
  mascaraCpf,
  mascaraTelefone,
  montarResponsavel,
  NOVO,
} from './responsavel';

/**
 * Gives every key of `NOVO` a '1' first, so a field added there is filled in here as well. The '1'
 * as city contains no letter, which makes this an address in Brazil.
 */
const completo: Formulario = {
  ...Object.fromEntries(Object.keys(NOVO).map(campo => [campo, '1'])),
  nrCpf: '529.982.247-25',
  nrCep: '87013-000',
  dsEmail: 'rita@example.com',
  dsEndCompl: '',
  'pais.escolhido': '90',
};

// The last column is true for a valid form, the name of the first wrong field, or false when the
// form is invalid but no field is marked. Ten CPF digits are marked only once nothing else is
// missing, whereas eleven with a wrong check digit are marked at once.
it.each<[string, Partial<Formulario>, boolean | string]>([
  ['nothing missing', {}, true],
  ['no birth date', {dtNasc: null}, false],
  ['ten digits of a CPF', {nrCpf: '5299822472'}, 'nrCpf'],
  ['a CPF and more still being typed', {nrCpf: '5299822472', dsBairro: ''}, false],
  ['a wrong check digit', {nrCpf: '529.982.247-24', dsBairro: ''}, 'nrCpf'],
  ['a wrong e-mail', {dsEmail: 'rita@'}, 'dsEmail'],
  ['a blank behind the e-mail', {dsEmail: `${completo.dsEmail} `}, true],
  ['no state', {dsUf: ''}, false],
  ['no state and postcode abroad', {'pais.escolhido': '10', dsUf: '', nrCep: ''}, true],
  ['a stored address abroad', {dsUf: '', nrCep: '', cdEndMunicipio: 'Córdoba'}, true],
  ['no city abroad', {'pais.escolhido': '10', cdEndMunicipio: ''}, false],
])('a guardian with %s', (_caso, mudancas, esperado) => {
  const {flValido, errados} = conferirResponsavel({...completo, ...mudancas});
  expect(flValido || (errados[0] ?? false)).toBe(esperado);
});

// A blank alone counts as missing, and `dsEndCompl` is never counted, so three emptied fields give
// 2. A CPF that is too short isn't a missing field and gives no hint.
it.each<[Partial<Formulario>, string | undefined]>([
  [{dtNasc: null}, 'Falta preencher 1 campo com asterisco (*)'],
  [{nrEnd: ' ', dsBairro: '', dsEndCompl: ''}, 'Falta preencher 2 campos com asterisco (*)'],
  [{nrCpf: '5299822472'}, undefined],
])('tells of %j: %s', (mudancas, dsFalta) =>
  expect(conferirResponsavel({...completo, ...mudancas}).dsFalta).toBe(dsFalta),
);

it('sends back what it was given, with CPF and postcode as digits, and the e-mail without a blank', () => {
  const guardado = {...completo, nrFone: '3221-1234', idResponsavel: 7};
  const {'pais.escolhido': _pais, ...resto} = guardado;
  expect(montarResponsavel({...guardado, dsEmail: `${guardado.dsEmail} `})).toEqual({
    ...resto,
    nrCpf: '52998224725',
    nrCep: '87013000',
  });
});

// Surplus digits are cut off before the layout: of 9998812345 nine remain, laid out as 99988-1234.
// Seven digits are too few for the hyphen.
it.each([
  [mascaraCpf, '5299822472', '5299822472'],
  [mascaraCpf, '529982247251', '529.982.247-25'],
  [mascaraTelefone, '3221123', '3221123'],
  [mascaraTelefone, '32211234', '3221-1234'],
  [mascaraTelefone, '9998812345', '99988-1234'],
])('%p lays out %s as %s', (mascara, digitado, esperado) => expect(mascara(digitado)).toBe(esperado));
