/*
 * Checks the rules of the questionnaire that need no screen: states, finishing, new attempts,
 * dates, grades, colours, file extensions and order. The cases name just the fields that matter to
 * them; `questao`, `aberto` and `repetivel` fill in the rest, and the fields of a case are spread
 * last so that they win.
 */
import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import {corDaAlternativa} from './corDaAlternativa';
import {datasDoCabecalho, notaObtida} from './dadosDoCabecalho';
import {emOrdem, estadoDaQuestao} from './estadoDaQuestao';
import {extensaoDoArquivo} from './extensaoDoArquivo';
import {numeroVizinho, proximaNaoRespondida} from './ordemDasQuestoes';
import {flPodeFinalizar, ofertaDeTentativa} from './situacaoDoQuestionario';

/**
 * An objective question without answer or key, unless the case adds them.
 */
const questao = (mais: Partial<Questao>): Questao => ({idQuestao: 1, ordem: 1, tipo: 'O', ...mais});
const escolheu = (idAlternativa: number | null) => ({idQuestao: 1, idAlternativa});

// The key '3' as text must match the chosen number 3, which its type forbids, hence the cast. An
// essay stays 'respondida' although a key is given, and the annulled question would be 'correta'
// without its annulment.
test.each<[string, Partial<Questao>]>([
  ['naoRespondida', {resposta: null}],
  ['naoRespondida', {}],
  ['respondida', {resposta: escolheu(3)}],
  ['respondida', {resposta: escolheu(3), gabarito: {resposta: 'Veja o capítulo 2'}}],
  ['respondida', {tipo: 'D', resposta: {idQuestao: 1, resposta: 'x'}, gabarito: {idAlternativa: 3}}],
  ['correta', {resposta: escolheu(3), gabarito: {idAlternativa: '3' as never}}],
  ['incorreta', {resposta: escolheu(4), gabarito: {idAlternativa: 3}}],
  ['naoRespondida', {resposta: null, gabarito: {idAlternativa: 3}}],
  ['anulada', {anulada: true, resposta: escolheu(3), gabarito: {idAlternativa: 3}}],
])('a question is "%s": %j', (estado, mais) => {
  expect(estadoDaQuestao(questao(mais))).toBe(estado);
});

const aberto: Questionario = {idQuestionario: 1, situacao: {codigo: 'A', descricao: 'ABERTO'}};
const feita = questao({resposta: escolheu(1)});

// An annulled question needs no answer, and an empty list holds nothing back. One open question is
// enough to prevent finishing, whether its answer is null or absent.
test.each<[boolean, Partial<Questionario>, Questao[]]>([
  [true, {}, [feita, questao({anulada: true})]],
  [true, {}, []],
  [false, {}, [feita, questao({resposta: null})]],
  [false, {}, [feita, questao({})]],
  [false, {finalizado: true}, [feita]],
  [false, {situacao: {codigo: 'F'}}, [feita]],
])('can be finished: %s for %j', (pode, mais, questoes) => {
  expect(flPodeFinalizar({...aberto, ...mais}, questoes)).toBe(pode);
});

/**
 * Meets the conditions for a new attempt, with 3 attempts allowed, so that a row below can take
 * away a single one.
 */
const repetivel = {
  ...aberto,
  isMultiTentativas: true,
  finalizado: true,
  mostrarNota: true,
  liberaNota: true,
  qtdMultiTentativas: 3,
};

// With a limit of 3, two used attempts leave one more and three leave none. A limit of 0 means no
// limit, so 50 used attempts, or an unknown number, still allow another; a limit of null offers
// nothing. The description of the status counts as well: code 'A' with the text 'A' isn't enough.
test.each<[string, Partial<Questionario>, number | undefined]>([
  ['disponivel', {}, 2],
  ['esgotada', {}, 3],
  ['nenhuma', {}, undefined],
  ['disponivel', {qtdMultiTentativas: 0}, undefined],
  ['disponivel', {qtdMultiTentativas: 0}, 50],
  ['nenhuma', {qtdMultiTentativas: null}, 0],
  ['nenhuma', {situacao: {codigo: 'A', descricao: 'A'}}, 0],
  ['nenhuma', {liberaNota: false}, 0],
  ['nenhuma', {mostrarNota: false}, 0],
  ['nenhuma', {finalizado: false}, 0],
])('a new attempt is "%s" for %j after %s', (oferta, mais, usadas) => {
  expect(ofertaDeTentativa({...repetivel, ...mais}, usadas)).toBe(oferta);
});

/**
 * The two dates differ, so that a result shows which of them was used.
 */
const FIM = '2026-03-09T23:59:00';
const ESPECIAL = '2026-03-12T12:00:00';

// The last row has a percentage but no special date, and expects '-' rather than the regular date.
test.each<[string, string, Partial<Questionario>]>([
  ['Data final', '09/03/2026 23:59', {}],
  ['Data final', '09/03/2026 23:59', {especialPorcentagem: 0}],
  ['Data final', '12/03/2026 12:00', {especialDataFinal: ESPECIAL}],
  [
    'Data final (Valendo 50% da nota)',
    '12/03/2026 12:00',
    {especialDataFinal: ESPECIAL, especialPorcentagem: 50},
  ],
  ['Data final (Valendo 50% da nota)', '-', {especialPorcentagem: 50}],
])('the final date reads "%s": %s for %j', (rotulo, valor, mais) => {
  // Index 1 is the line of the final date, so a change in the order of the lines breaks these
  // cases.
  expect(datasDoCabecalho({...aberto, dataFinal: FIM, ...mais})[1]).toEqual({rotulo, valor});
});

test('the date of the feedback wins over that of the key; without either the line is missing', () => {
  // Index 3 exists just when there is a date of the feedback or key, hence the optional access.
  const retorno = (mais: Partial<Questionario>) => datasDoCabecalho({...aberto, ...mais})[3]?.valor;
  expect(retorno({dataGabarito: FIM})).toBe('09/03/2026');
  expect(retorno({dataGabarito: FIM, dataFeedback: ESPECIAL})).toBe('12/03/2026');
  expect(retorno({})).toBeUndefined();
});

// 4 / 3 is rounded to 1.33 and written with a comma. Under code 'F' a missing grade becomes '0'
// when the questionnaire is both finished and released; either one alone gives 'aguardando'.
test.each<[ReturnType<typeof notaObtida>, Partial<Questionario>]>([
  [{nota: '7,5'}, {notaAluno: 7.5}],
  [{nota: '1,33'}, {notaAluno: 4 / 3}],
  [{nota: '0'}, {notaAluno: 0}],
  ['semNota', {}],
  ['aguardando', {situacao: {codigo: 'F'}, finalizado: true}],
  ['aguardando', {situacao: {codigo: 'F'}, liberaNota: true}],
  [{nota: '0'}, {situacao: {codigo: 'F'}, finalizado: true, liberaNota: true}],
])('the grade is %j for %j', (nota, mais) => {
  expect(notaObtida({...aberto, ...mais})).toEqual(nota);
});

// As texts '10' would stand before '2', so this pair also proves that the order is numeric.
test('questions stand in their order', () => {
  expect(emOrdem([questao({ordem: 10}), questao({ordem: 2})]).map(({ordem}) => ordem)).toEqual([2, 10]);
});

// In the third row the student chose 1 and the key is 2, so both colours appear. In the last row
// nothing was chosen, and the right alternative is marked all the same.
test.each<[string[], Partial<Questao>]>([
  [['#FFFFFF', '#FFFFFF'], {resposta: escolheu(1)}],
  [['#FFFFFF', '#FFFFFF'], {resposta: escolheu(1), gabarito: {resposta: 'Veja o capítulo 2'}}],
  [['#F45853', '#2ACEB1'], {resposta: escolheu(1), gabarito: {idAlternativa: 2}}],
  [['#2ACEB1', '#FFFFFF'], {resposta: escolheu(1), gabarito: {idAlternativa: 1}}],
  [['#FFFFFF', '#2ACEB1'], {resposta: null, gabarito: {idAlternativa: 2}}],
])('the alternatives 1 and 2 are %j for %j', (cores, mais) => {
  expect([1, 2].map(id => corDaAlternativa(questao(mais), id))).toEqual(cores);
});

// Only what follows the last dot counts, and the name wins over `tipo`: 'a1.b2.docx' gives 'docx'
// although `tipo` says 'pdf'.
test.each([
  ['docx', {nomeArquivoHash: 'a1.b2.docx', tipo: 'pdf'}],
  ['png', {nomeArquivoHash: 'a1b2', tipo: 'png'}],
  ['pdf', {nomeArquivoHash: 'a1b2', tipo: null}],
])('a file is saved as .%s: %j', (extensao, arquivo) => {
  expect(extensaoDoArquivo(arquivo)).toBe(extensao);
});

test.each([
  [1, 4, 4],
  [2, 1, undefined],
  [3, 2, 2],
])('after an answer to question %s of which %s is open too, comes %s', (atual, aberta, proxima) => {
  // Built from 4 down to 1, so that the result has to come from `ordem` and not from the position.
  // Where no next question is expected, the open one is annulled: in the second row question 1 has
  // no answer but must not be offered.
  const questoes = [4, 3, 2, 1].map(ordem =>
    questao({
      ordem,
      resposta: ordem === atual || ordem === aberta ? null : escolheu(1),
      anulada: ordem === aberta && !proxima,
    }),
  );
  expect(proximaNaoRespondida(questoes, atual)?.ordem).toBe(proxima);
});

test('the arrows go round', () => {
  expect([
    numeroVizinho(4, 1, 4),
    numeroVizinho(1, -1, 4),
    numeroVizinho(2, 1, 4),
    numeroVizinho(2, -1, 4),
  ]).toEqual([1, 4, 3, 1]);
});
