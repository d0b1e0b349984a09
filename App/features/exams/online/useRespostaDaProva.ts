import {useRef} from 'react';

import type {AlternativaQuestaoAluno, RespostaQuestaoAluno} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useHoldBack} from '../../../core/hooks/useHoldBack';
import {useSend} from '../../../core/hooks/useSend';
import {dialog} from '../../../core/platform/dialog';
import {naSessao} from '../../../core/session/naSessao';
import {toast} from '../../../shared/toasts/toast';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {QuestoesDaProva} from './useQuestoesDaProva';

interface Acoes {
  /** The next question stands there, or the old one again. */
  onRespondida: () => void;
  /** After "OK" under the last answer. */
  onConcluir: () => void;
}

/** Sends the option chosen on the screen and goes on to the next question. */
export function useRespostaDaProva(
  idQuestionarioAluno: Codigo,
  {questao, alternativaSelecionada, escolher, avancar}: QuestoesDaProva,
  {onRespondida, onConcluir}: Acoes,
) {
  const {responderQuestionarioAlunoAvaliacao} = useQuestionarioAlunoService();
  const avisar = useWhenOnTop(dialog.alert);
  const idEnviada = useRef<Codigo>(undefined);

  const postar = useSend(responderQuestionarioAlunoAvaliacao);
  const {send, flEnviando} = useSend(async (resposta: RespostaQuestaoAluno) => {
    const isAtual = naSessao();
    idEnviada.current = resposta.idQuestionarioAlunoItem;
    avaliacaoDigitalLog.salvarQuestao(resposta);
    const enviada = await postar.send(resposta);
    if (!isAtual()) return;
    const avanco = enviada?.ok ? await avancar(resposta) : 'FICOU';
    if (avanco === 'FICOU') avisar('Erro!', 'Ocorreu um erro ao responder a questão');
    if (avanco === 'COMPLETA')
      avisar('Avaliação Concluída', 'Você respondeu todas as questões.', [{text: 'OK', onPress: onConcluir}]);
    if (avanco !== 'SALTOU') onRespondida();
  });

  useHoldBack(() => {
    // Should the answer be refused, the student must hear of it.
    if (postar.flEnviando) toast?.show('Enviando sua resposta, por favor, aguarde...');
    return postar.flEnviando;
  });

  return {
    /** An answer is being saved, and then the next question loaded. */
    flRespondendo: flEnviando,
    flSalvando: postar.flEnviando,
    onSelecionarAlternativaPress: (alternativa: AlternativaQuestaoAluno) => {
      // While an answer is on its way, the screen keeps showing what was sent.
      if (!flEnviando || idEnviada.current !== questao?.idQuestionarioAlunoItem) escolher(alternativa);
    },
    onResponderQuestaoPress: () => {
      if (!questao || !alternativaSelecionada) return;
      const {idQuestionarioAlunoItem} = questao;
      const {idQuestionarioAlunoItemAlternativa} = alternativaSelecionada;
      void send({idQuestionarioAluno, idQuestionarioAlunoItem, idQuestionarioAlunoItemAlternativa});
    },
  };
}
