/*
 * Sends answers and reports the outcome. The answer button goes through `responder`, which sends,
 * then moves on to the next question if the answer was saved. `enviar` is also given out alone,
 * for callers that only need the save. `busyKeys` holds the questions whose request is running: it
 * blocks a second request for the same question, while others may be sent meanwhile.
 */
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
  onRespondida: () => void;
  onConcluir: () => void;
}

export function useRespostaDaProva(
  idQuestionarioAluno: Codigo,
  questoes: QuestoesDaProva,
  {onRespondida, onConcluir}: Acoes,
) {
  const {responderQuestionarioAlunoAvaliacao} = useQuestionarioAlunoService();
  const avisar = useWhenOnTop(dialog.alert);
  // Several answers may fail while another screen covers the exam. The student then sees an error for each.
  const perdidas = useRef<Codigo[]>([]);
  // `splice(0)` empties the list while reading it, so a later run doesn't report the same failure
  // again.
  const contarPerdidas = useWhenOnTop(() => {
    for (const id of perdidas.current.splice(0)) {
      // The question on the screen needs no number. For another one at position 2 the message says
      // "questão 3".
      const dsQual = questoes.isNaTela(id) ? '' : ` ${questoes.posicaoDe(id) + 1}`;
      dialog.alert('Erro!', `Ocorreu um erro ao responder a questão${dsQual}`);
    }
  });
  const {busyKeys, claim, release} = useBusyItems<Codigo>();
  const {questao, alternativaSelecionada} = questoes;
  const flRespondendo = questao !== undefined && busyKeys.has(questao.idQuestionarioAlunoItem);

  const enviar = async (resposta: RespostaQuestaoAluno): Promise<boolean> => {
    const {idQuestionarioAlunoItem: id} = resposta;
    // A second press during the request ends here and counts as not saved.
    if (!claim(id)) return false;
    const isAtual = captureSession();
    avaliacaoDigitalLog.salvarQuestao(resposta);
    const {ok} = await responderQuestionarioAlunoAvaliacao(resposta);
    // Comes before the session check, as the question would otherwise stay busy when the session
    // has changed.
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
    // "FICOU" stands for an answer that wasn't saved, whether the request failed, was already
    // running or belongs to an earlier session.
    const avanco = (await enviar(resposta)) ? questoes.avancar(resposta) : 'FICOU';
    if (avanco === 'COMPLETA')
      avisar('Avaliação Concluída', 'Você respondeu todas as questões.', [{text: 'OK', onPress: onConcluir}]);
    // Also runs after a failure, but not when the student has already moved to another question.
    if (avanco !== 'SALTOU') onRespondida();
  };

  return {
    enviar,
    flRespondendo,
    flSalvando: busyKeys.size > 0,
    onSelecionarAlternativaPress: (alternativa: AlternativaQuestaoAluno) => {
      // Otherwise the screen could show another option than the one that was sent.
      if (!flRespondendo) questoes.escolher(alternativa);
    },
    onResponderQuestaoPress: () => {
      // The option is undefined while a question loads, so a press sends nothing then.
      if (!questao || !alternativaSelecionada) return;
      const {idQuestionarioAlunoItem} = questao;
      const {idQuestionarioAlunoItemAlternativa} = alternativaSelecionada;
      void responder({idQuestionarioAluno, idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa});
    },
  };
}
