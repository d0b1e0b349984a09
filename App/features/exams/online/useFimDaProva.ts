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

/** Finishes an attempt, once. */
export function useFimDaProva(
  idQuestionarioAluno: Codigo,
  conferir: Conferir,
  {isAberta, encerrar}: SaidaDaProva,
) {
  const {finalizarAvaliacao} = useQuestionarioAlunoService();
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

  return {flFinalizandoQuestionario: flEnviando, finalizar: () => void send()};
}
