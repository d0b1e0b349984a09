import {useRef} from 'react';

import type {AlternativaQuestaoAluno, RespostaQuestaoAluno} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import {useBusyItems} from '../../../core/hooks/useBusyItems';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {dialog} from '../../../core/platform/dialog';
import {naSessao} from '../../../core/session/naSessao';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {QuestoesDaProva} from './useQuestoesDaProva';

interface Acoes {
  /** The next question comes, or the old one stays. */
  onRespondida: () => void;
  /** After "OK" under the last answer. */
  onConcluir: () => void;
}

/** Sends answers: one at a time of each question, and none waits for another question's. */
export function useRespostaDaProva(
  idQuestionarioAluno: Codigo,
  questoes: QuestoesDaProva,
  {onRespondida, onConcluir}: Acoes,
) {
  const {responderQuestionarioAlunoAvaliacao} = useQuestionarioAlunoService();
  const avisar = useWhenOnTop(dialog.alert);
  // Several may fail under another screen.
  const perdidas = useRef<Codigo[]>([]);
  const contarPerdidas = useWhenOnTop(() => {
    for (const id of perdidas.current.splice(0)) {
      const dsQual = questoes.isNaTela(id) ? '' : ` ${questoes.posicaoDe(id) + 1}`;
      dialog.alert('Erro!', `Ocorreu um erro ao responder a questão${dsQual}`);
    }
  });
  const {ocupados, ocupar, liberar} = useBusyItems<Codigo>();
  const {questao, alternativaSelecionada} = questoes;
  const flRespondendo = questao !== undefined && ocupados.has(questao.idQuestionarioAlunoItem);

  /** Tells of a failure itself, and of which question to a student who is at another one by then. */
  const enviar = async (resposta: RespostaQuestaoAluno): Promise<boolean> => {
    const {idQuestionarioAlunoItem: id} = resposta;
    if (!ocupar(id)) return false;
    const isAtual = naSessao();
    avaliacaoDigitalLog.salvarQuestao(resposta);
    const {ok} = await responderQuestionarioAlunoAvaliacao(resposta);
    liberar(id);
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
    /** The answer of the question on the screen is being saved. */
    flRespondendo,
    /** That of any question is. */
    flSalvando: ocupados.size > 0,
    onSelecionarAlternativaPress: (alternativa: AlternativaQuestaoAluno) => {
      // While an answer is on its way, the screen keeps showing what was sent.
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
