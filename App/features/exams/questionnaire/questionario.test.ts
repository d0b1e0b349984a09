import type {Questao, Questionario} from '../../../api/main/ensino/questionariosTypes';
import {datasDoCabecalho, notaObtida} from './dadosDoCabecalho';
import {emOrdem, estadoDaQuestao} from './estadoDaQuestao';
import {flPodeFinalizar, ofertaDeTentativa} from './situacaoDoQuestionario';
import {textoSemHtml} from './textoSemHtml';

const questao = (mais: Partial<Questao>): Questao => ({idQuestao: 1, ordem: 1, tipo: 'O', ...mais});
const escolheu = (idAlternativa: number | null) => ({idQuestao: 1, idAlternativa});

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

const repetivel = {
  ...aberto,
  isMultiTentativas: true,
  finalizado: true,
  mostrarNota: true,
  liberaNota: true,
  qtdMultiTentativas: 3,
};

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

const FIM = '2026-03-09T23:59:00';
const ESPECIAL = '2026-03-12T12:00:00';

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
  expect(datasDoCabecalho({...aberto, dataFinal: FIM, ...mais})[1]).toEqual({rotulo, valor});
});

test('the date of the feedback wins over that of the key; without either the line is missing', () => {
  const retorno = (mais: Partial<Questionario>) => datasDoCabecalho({...aberto, ...mais})[3]?.valor;
  expect(retorno({dataGabarito: FIM})).toBe('09/03/2026');
  expect(retorno({dataGabarito: FIM, dataFeedback: ESPECIAL})).toBe('12/03/2026');
  expect(retorno({})).toBeUndefined();
});

test.each<[ReturnType<typeof notaObtida>, Partial<Questionario>]>([
  [{nota: '7,5'}, {notaAluno: 7.5}],
  [{nota: '0'}, {notaAluno: 0}],
  ['semNota', {}],
  ['aguardando', {situacao: {codigo: 'F'}, finalizado: true}],
  ['aguardando', {situacao: {codigo: 'F'}, liberaNota: true}],
  [{nota: '0'}, {situacao: {codigo: 'F'}, finalizado: true, liberaNota: true}],
])('the grade is %j for %j', (nota, mais) => {
  expect(notaObtida({...aberto, ...mais})).toEqual(nota);
});

test('questions stand in their order, with the bare text of their statements', () => {
  expect(emOrdem([questao({ordem: 10}), questao({ordem: 2})]).map(({ordem}) => ordem)).toEqual([2, 10]);
  expect(textoSemHtml('<p class="a">Caf&eacute; &amp; p&#227;o</p>, se 1 < 2')).toBe('Café & pão, se 1 < 2');
});
