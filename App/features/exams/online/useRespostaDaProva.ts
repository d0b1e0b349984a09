import {useRef} from 'react';

import type {AlternativaQuestaoAluno, RespostaQuestaoAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {QuestoesDaProva} from './useQuestoesDaProva';

interface Acoes {
  /**
   * Called after each answer, whether the server has saved it or not. Isn't called if the student has gone on to
   * another question before the answer was saved.
   */
  onRespondida: () => void;
  /**
   * Called after the last answer, when the student confirms with "OK" the message that every question is answered.
   */
  onConcluir: () => void;
}

/**
 * Sends answers. For each question only one answer is sent at a time, but different questions don't wait for each
 * other.
 */
export function useRespostaDaProva(
  idQuestionarioAluno: Codigo,
  questoes: QuestoesDaProva,
  {onRespondida, onConcluir}: Acoes,
) {
  const {responderQuestionarioAlunoAvaliacao} = useQuestionarioAlunoService();
  const avisar = useWhenOnTop(dialog.alert);
  // The ids of the questions whose answers couldn't be saved. Several may fail while another screen covers the exam.
  // When the student returns, they see an error for each.
  const perdidas = useRef<Codigo[]>([]);
  const contarPerdidas = useWhenOnTop(() => {
    for (const id of perdidas.current.splice(0)) {
      const dsQual = questoes.isNaTela(id) ? '' : ` ${questoes.posicaoDe(id) + 1}`;
      dialog.alert('Erro!', `Ocorreu um erro ao responder a questão${dsQual}`);
    }
  });
  const {busyKeys, claim, release} = useBusyItems<Codigo>();
  const {questao, alternativaSelecionada} = questoes;
  const flRespondendo = questao !== undefined && busyKeys.has(questao.idQuestionarioAlunoItem);

  /**
   * Sends an answer and gives true if it was saved. If not, shows an error. If the student is at another question by
   * then, the error tells the number of the failed one.
   */
  const enviar = async (resposta: RespostaQuestaoAluno): Promise<boolean> => {
    const {idQuestionarioAlunoItem: id} = resposta;
    if (!claim(id)) return false;
    const isAtual = captureSession();
    avaliacaoDigitalLog.salvarQuestao(resposta);
    const {ok} = await responderQuestionarioAlunoAvaliacao(resposta);
    release(id);
    if (!isAtual()) return false;
    if (ok) questoes.contarSalva(resposta);
    else {
      perdidas.current.push(id);
      contarPerdidas();
    }
    return ok;
  };

  const responder = async (resposta: RespostaQuestaoAluno) => {
    const avanco = (await enviar(resposta)) ? questoes.avancar(resposta) : 'FICOU';
    if (avanco === 'COMPLETA')
      avisar('Avaliação Concluída', 'Você respondeu todas as questões.', [{text: 'OK', onPress: onConcluir}]);
    if (avanco !== 'SALTOU') onRespondida();
  };

  return {
    enviar,
    /** Whether the answer to the question on the screen is being sent. */
    flRespondendo,
    /** Whether the answer to any question is being sent. */
    flSalvando: busyKeys.size > 0,
    onSelecionarAlternativaPress: (alternativa: AlternativaQuestaoAluno) => {
      // While an answer is being sent, no other option can be marked, so that the screen shows what was sent.
      if (!flRespondendo) questoes.escolher(alternativa);
    },
    onResponderQuestaoPress: () => {
      if (!questao || !alternativaSelecionada) return;
      const {idQuestionarioAlunoItem} = questao;
      const {idQuestionarioAlunoItemAlternativa} = alternativaSelecionada;
      void responder({idQuestionarioAluno, idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa});
    },
  };
}
