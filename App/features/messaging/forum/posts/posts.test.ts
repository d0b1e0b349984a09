/*
 * Tests the rules for answering and editing, the texts for dates and grades, the download name,
 * and changes in nested lists of posts. The clock is fixed before each test, so the limits can be
 * checked to the second.
 */
import type {RespostaTopico, Topico} from '@/api/main/forumTypes';
import {lerPosts, mudarPost} from './listasDePosts';
import {nomeDoDownload} from './nomeDoDownload';
import {isEditavel, isPrazoAberto, textoDaData, textoDoPrazo} from './regrasDoPost';

const AGORA = Date.parse('2025-03-10T12:00:00-03:00');
const [ontem, amanha] = ['2025-03-09T12:00:00', '2025-03-11T12:00:00'];
beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(AGORA);
  // 180 minutes is the offset that belongs to the -03:00 of `AGORA`; the expected texts below show
  // 12:00 and carry no time zone note.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(180);
});
afterEach(() => jest.restoreAllMocks());

const prazos = (...fins: string[]) => fins.map((dtDataFinal, id) => ({id, nrPorcentagem: 50, dtDataFinal}));

// The first row shows that an ended period doesn't matter without a start date, and the fourth
// that one open period is enough.
test.each<[string, Pick<Topico, 'dtInicial' | 'prazoTopicoList'>, boolean]>([
  ['no beginning, all periods ended', {dtInicial: null, prazoTopicoList: prazos(ontem)}, true],
  ['begins tomorrow, period still open', {dtInicial: amanha, prazoTopicoList: prazos('2025-04-01')}, false],
  ['begun, no period', {dtInicial: ontem, prazoTopicoList: null}, true],
  ['begun, the later period open', {dtInicial: ontem, prazoTopicoList: prazos(ontem, amanha)}, true],
  ['begun, all periods ended', {dtInicial: ontem, prazoTopicoList: prazos(ontem, ontem)}, false],
])('answering: %s', (_, topico, aberto) => expect(isPrazoAberto(topico)).toBe(aberto));

// 30 minutes and 59 seconds still count as 30 whole minutes, which the limit includes; the next
// second makes it 31.
test.each([
  [30 * 60 + 59, true],
  [31 * 60, false],
])('a post of %d seconds ago can be changed: %j', (segundos, editavel) =>
  expect(isEditavel({dhInsert: AGORA - segundos * 1000})).toBe(editavel),
);

test('texts of a period and of a post', () => {
  const prazo = {id: 1, nrPorcentagem: 12.5, dtDataFinal: '2025-03-10T23:59:00'};
  expect(textoDoPrazo(prazo, ' - ')).toBe('Valendo 12.5% da nota até 10 de março de 2025 - 23:59');
  const post = {dhInsert: AGORA, notaCalculada: 10};
  expect(textoDaData({...post, idRespostaNota: {nrNota: 8.5}})).toBe(
    'Nota: 8.5/10 - Respondido em 10/03/2025 12:00',
  );
  // A grade of 0 is left out together with its maximum, as if there were none.
  expect(textoDaData({...post, idRespostaNota: {nrNota: 0}})).toBe('Respondido em 10/03/2025 12:00');
});

test('a downloaded file is named after its moment', () => {
  // The name adds half the seconds, rounded down, to the time: 41 seconds give 20, hence 41,000 +
  // 20 milliseconds after `AGORA`.
  const nome = nomeDoDownload({nmOriginalArquivo: 'a.pdf', cdExtensao: 'pdf'}, new Date(AGORA + 41_000));
  expect(nome).toBe(`forum_a.pdf_${AGORA + 41_020}.pdf`);
});

test('a change reaches every copy of a post and leaves the other records alone', () => {
  // The same comment is used nested and at the top level. Both attachments are dropped on reading,
  // since one is null and the other has no `idCentralArquivo`.
  const comentario = {id: 3, idRespostaPai: 1, respostaAnexoList: [null, {id: 9}]};
  const posts = lerPosts([
    {id: 1, respostaList: [comentario]},
    null,
    {id: 2},
    comentario,
  ] as RespostaTopico[]);
  // The null record is gone after reading, so index 1 is post 2 and index 2 is the comment's
  // top-level copy.
  const curtido = mudarPost(posts, 3, post => ({...post, nrCurtida: 1}));
  expect(curtido[0].respostaList).toMatchObject([{id: 3, nrCurtida: 1, respostaAnexoList: []}]);
  // `toBe` compares identity: an untouched post must remain the same object, and below, an id that
  // nobody has must give back the same array.
  expect(curtido[1]).toBe(posts[1]);
  expect(curtido[2].nrCurtida).toBe(1);

  expect(mudarPost(posts, 3, () => undefined)).toMatchObject([{id: 1, respostaList: []}, {id: 2}]);
  expect(mudarPost(posts, 4, () => undefined)).toBe(posts);
});
