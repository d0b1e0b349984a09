/*
 * Pins down how the partner's answers are read, whether they come bare or wrapped in `data`, and
 * what happens when fields are empty or of the wrong type.
 */
import {lerCadastro, lerOfertas, motivoDaRecusa} from './afiliado';

const links = {checkout: 'https://a/1', auth: 'https://a/2'};

// Any truthy value counts as an offer, so 1 and 'sim' both pass. A null wrapper falls back to the
// outer object.
test.each([
  ['bare', {indication_link: 1, access_platform: ''}, {flLink: true, flPlataforma: false}],
  ['wrapped', {data: {access_platform: 'sim'}}, {flLink: false, flPlataforma: true}],
  ['with an empty wrapper', {data: null, indication_link: true}, {flLink: true, flPlataforma: false}],
  ['missing', undefined, {flLink: false, flPlataforma: false}],
])('offers that are %s', (_, answer, ofertas) => expect(lerOfertas(answer)).toEqual(ofertas));

// Just the boolean true registers a student. `toEqual` ignores undefined fields, so {} here means
// a registration with neither link.
test.each([
  ['a registered student', {success: true, ...links}, links],
  ['a wrapped record', {data: {success: true, ...links}}, links],
  ['one without links', {success: true, checkout: '', auth: null}, {}],
  ['a text in the place of true', {success: 'true', ...links} as never, undefined],
  ['a refusal', {success: false}, undefined],
  ['no answer', undefined, undefined],
])('a sign-up read from %s', (_, answer, cadastro) => expect(lerCadastro(answer)).toEqual(cadastro));

// `error` wins over `description` unless it is empty or not a text.
test.each([
  [{success: false, error: 'CPF em uso', description: 'x'}, 'CPF em uso'],
  [{error: '', description: 'CPF em uso'}, 'CPF em uso'],
  [{data: {description: 'CPF em uso'}}, 'CPF em uso'],
  // Beside `success`, `data` holds something else.
  [{success: false, data: {error: 'x'}}, undefined],
  [{error: {code: 7}, description: 'CPF em uso'}, 'CPF em uso'],
  [{data: null}, undefined],
  ['<html>', undefined],
  [undefined, undefined],
])('the reason in %p: %p', (body, motivo) => expect(motivoDaRecusa(body)).toBe(motivo));
