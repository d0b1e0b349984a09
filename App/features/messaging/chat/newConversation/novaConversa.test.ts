/*
 * Checks the rules of a new conversation without any screen: which choices survive a new one,
 * which categories are blocked, and what the request contains for given texts.
 */
import {
  categoriasBloqueadasFormatada,
  escolher,
  isBloqueada,
  montarNovaConversa,
  SEM_TEXTOS,
} from './novaConversa';

const disciplina = {cdShortname: 'CALC1'};
const mediador = {id: 1, cdUsuario: 'MED001', nmUsuario: 'RENATA'};
const categoria = {id: 12, nmCategoria: 'Dúvida da aula'};

// `toEqual` ignores keys whose value is undefined, so the second case passes although the result
// still has a `disciplina` key.
test('a choice takes back those after it', () => {
  const todas = {ano: 2026, modulo: 1, disciplina, mediador, categoria};
  expect(escolher(todas, 'ano', 2025)).toEqual({ano: 2025});
  expect(escolher(todas, 'disciplina', undefined)).toEqual({ano: 2026, modulo: 1});
  expect(escolher(todas, 'categoria', categoria)).toEqual(todas);
});

test('the support desk answers some categories, by their exact names', () => {
  expect(categoriasBloqueadasFormatada).toBe('T.I., Polo, Financeiro e Secretaria');
  expect(['Financeiro', 'financeiro'].map(nmCategoria => isBloqueada({id: 1, nmCategoria}))).toEqual([
    true,
    false,
  ]);
});

// Each row gives a name, the texts that differ from `SEM_TEXTOS`, and the fields added to the
// common request below. The second row has only one of the times, so neither is sent. In the
// third, 00:12:30 becomes 03:12:30 in UTC, while 99:00 is no time and becomes null, though its
// text still reaches the message.
test.each([
  ['a message alone', {mensagem: 'Olá!\n\nSe a < b?'}, {texto: '<p>Olá!<br><br>Se a &lt; b?</p>'}],
  ['blanks for the class, one of the times', {url: '  ', urlInicio: '00:12:30'}, {texto: '<p></p>'}],
  [
    'a class and both times',
    {mensagem: 'Oi', url: 'Aula "3"', urlInicio: '00:12:30', urlFim: '99:00'},
    {
      nmUrlVideo: 'Aula "3"',
      dhTempoInicioVideo: '1970-01-01T03:12:30.000Z',
      dhTempoFimVideo: null,
      texto:
        '<p>Oi</p><p><b>AULA: Aula &quot;3&quot;</b></p>' +
        '<p><b>TEMPO INÍCIO DA DÚVIDA: 00:12:30</b></p><p><b>TEMPO FIM DA DÚVIDA: 99:00</b></p>',
    },
  ],
])('%s', (_, textos, esperado) =>
  expect(montarNovaConversa(mediador, categoria, {...SEM_TEXTOS, ...textos}, {idCentralAnexo: 7})).toEqual({
    lote: false,
    listaDestinatario: [{codigo: 'MED001', nome: 'RENATA', tipo: 'ALUNO'}],
    idCategoria: 12,
    idCentralAnexo: 7,
    ...esperado,
  }),
);
