/*
 * Sends the usage events of the exam's screen, all under one screen name. `void` discards what
 * `logEvent` returns, so callers get nothing to wait for.
 */
import type {RespostaQuestaoAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('AvaliacaoDigitalScreen');

export {useLogOpening as useAcessoTela};

export const avaliacaoDigitalLog = {
  iniciouAvaliacao: () =>
    void logEvent('ACESSAR', {itemTela: 'BOTAO - RESPONDER QUESTOES', conteudo: 'ACESSAR A AVALIACAO'}),
  // `posicao` is the index in the list of questions, so the first question is logged as "0".
  mudarQuestao: (idQuestionarioAlunoItem: Codigo, posicao: number) =>
    void logEvent('MUDAR', {
      itemTela: 'BOTAO - RESPONDER QUESTOES',
      conteudo: idQuestionarioAlunoItem,
      tipoConteudo: 'MUDAR QUESTAO',
      retorno: String(posicao),
    }),
  // The whole answer goes into `retorno` as JSON, while `conteudo` holds only the id of the
  // attempt.
  salvarQuestao: (resposta: RespostaQuestaoAluno) =>
    void logEvent('SALVAR', {
      itemTela: 'BOTAO - SALVAR QUESTAO',
      conteudo: resposta.idQuestionarioAluno,
      tipoConteudo: 'SALVAR QUESTAO',
      retorno: JSON.stringify(resposta),
    }),
  finalizarAvaliacao: (idQuestionarioAluno: Codigo) =>
    void logEvent('FINALIZAR', {
      itemTela: 'BOTAO - FINALIZAR AVALIACAO',
      conteudo: idQuestionarioAluno,
      tipoConteudo: 'FINALIZAR A AVALIACAO',
    }),
};
