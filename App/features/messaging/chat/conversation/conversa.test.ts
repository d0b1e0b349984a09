/*
 * Tests the rules of a conversation as pure functions, without rendering or requests. Small
 * builders create messages and closing entries, which are fed through `aplicarResposta` as answers
 * from the server would be.
 */
import type {Conversa, MensagemConversa} from '@/api/main/atendimentoTypes';
import {anexoDe, isAudio} from './anexosDaConversa';
import {
  aplicarResposta,
  continuar,
  estadoInicial,
  linhasDaConversa,
  podeEscrever,
  ultimaLida,
} from './conversa';

/**
 * In mixed case on purpose of the rule: `podeEscrever` compares the tab in capitals.
 */
const ativa: Conversa = {id: 1, aba: 'Ativa'};
const mensagem = (id: number, group = '2026-03-10'): MensagemConversa => ({id, text: `m${id}`, group});
/**
 * Mimics the entry that ends an answer and carries the closing state; it must never appear among
 * the messages.
 */
const situacao = (id: number, finaliza = false, finalizada = false): MensagemConversa => ({
  id,
  tipo: 'finaliza',
  finaliza,
  finalizada,
});

// Each row gives an answer and the expected pair: may write, is asked to rate. A single entry or
// none leaves the state unknown, so nobody may write yet.
test.each<[string, Conversa, MensagemConversa[], [escreve: boolean, pesquisa: boolean]]>([
  ['open', ativa, [mensagem(1), situacao(2)], [true, false]],
  ['closing asked for by the mediator', ativa, [mensagem(1), situacao(2, true)], [false, true]],
  ['closed', ativa, [mensagem(1), situacao(2, true, true)], [false, false]],
  ['a notice', {id: 1, aba: 'AVISO'}, [mensagem(1), situacao(2)], [false, false]],
  ['listed with a closing', {...ativa, solicitaFinalizar: true}, [mensagem(1), situacao(2)], [false, true]],
  ['only the closing state', ativa, [situacao(2)], [false, false]],
  ['nothing', ativa, [], [false, false]],
])('%s: who writes, who is asked to rate', (_, conversa, resposta, esperado) => {
  const estado = aplicarResposta(estadoInicial(conversa), resposta);
  expect([podeEscrever(conversa, estado), estado.solicitaFinalizar]).toEqual(esperado);
  // Going on lifts every block except the tab's, so afterwards only the notice stays closed to
  // writing.
  const depois = continuar(estado);
  expect([podeEscrever(conversa, depois), depois.solicitaFinalizar]).toEqual([
    conversa.aba !== 'AVISO',
    false,
  ]);
});

test('messages that come again show once, in their order, under their days', () => {
  const primeira = [mensagem(2, '2026-03-11'), mensagem(1), situacao(3)];
  const segunda = [mensagem(2, '2026-03-11'), mensagem(4, '2026-03-11'), situacao(5)];
  // The final entry, 5, is the closing state; the one before it is message 4.
  expect(ultimaLida(segunda)).toBe(4);
  const {mensagens} = [primeira, segunda].reduce(aplicarResposta, estadoInicial(ativa));
  // Message 2 is in both answers but shows once. Message 4 has no label because it shares the day
  // of message 2.
  expect(linhasDaConversa(mensagens).map(({mensagem: {id}, dsDia}) => [id, dsDia])).toEqual([
    [1, '10/03/2026'],
    [2, '11/03/2026'],
    [4, undefined],
  ]);
});

test('a file whose name came as a number is a file like any other', () => {
  // 42 becomes "42", which has no dot, so the whole name is compared with the sound extensions and
  // matches none.
  const anexo = anexoDe({id: 1, idCentralAnexo: 7, nmOriginalArquivo: 42 as never});
  expect(anexo && isAudio(anexo)).toBe(false);
});
