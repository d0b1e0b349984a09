import {useRef} from 'react';

import type {Codigo} from '../../../api/types';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {dialog} from '../../../core/platform/dialog';
import {naSessao} from '../../../core/session/naSessao';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {isFinalizada} from './relogioDaProva';
import type {Conferir} from './useLeituraDoAgendamento';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {SaidaDaProva} from './useSaidaDaProva';

const CONFIRMAR =
  'Ao finalizar, você estará concluindo a avaliação e não será mais possível editar as respostas enviadas.\n\nDeseja prosseguir?';

/** Finishes an attempt, once. */
export function useFimDaProva(
  idQuestionarioAluno: Codigo,
  conferir: Conferir,
  {isAberta, encerrar}: SaidaDaProva,
) {
  const {finalizarAvaliacao} = useQuestionarioAlunoService();
  const perguntando = useRef(false);
  const avisar = useWhenOnTop(dialog.alert);

  const {send, flEnviando} = useSend(async () => {
    // The question may still stand there when the time is over.
    if (!isAberta()) return;
    const isAtual = naSessao();
    avaliacaoDigitalLog.finalizarAvaliacao(idQuestionarioAluno);
    const {ok} = await finalizarAvaliacao({idQuestionarioAluno});
    if (!isAtual()) return;
    // It may be finished although the answer got lost, and a second finish would be refused.
    const info = ok ? undefined : await conferir();
    if (ok || (info && isFinalizada(info))) encerrar('Parabéns', 'Você finalizou a avaliação');
    else avisar('Ocorreu um erro', 'Ocorreu um erro ao finalizar o questionário, tente novamente');
  });
  const finalizar = () => void send();

  return {
    flFinalizandoQuestionario: flEnviando,
    finalizar,
    onFinalizarAvaliacaoPress: () => {
      // A second tap would put the question there twice.
      if (perguntando.current) return;
      perguntando.current = true;
      const responder = (acao?: () => void) => () => {
        perguntando.current = false;
        acao?.();
      };
      dialog.alert(
        'Atenção!',
        CONFIRMAR,
        [
          {text: 'Sim', onPress: responder(finalizar)},
          {text: 'Não', style: 'cancel', onPress: responder()},
        ],
        {onDismiss: responder()},
      );
    },
  };
}
