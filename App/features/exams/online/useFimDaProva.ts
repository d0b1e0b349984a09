import type {Codigo} from '@/api/types';
import {useSend} from '@/core/hooks/useSend';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {isFinalizada} from './relogioDaProva';
import type {Conferir} from './useLeituraDoAgendamento';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {SaidaDaProva} from './useSaidaDaProva';

/** Finishes an attempt. Further calls are ignored while the first one is being sent. */
export function useFimDaProva(
  idQuestionarioAluno: Codigo,
  conferir: Conferir,
  {isAberta, encerrar}: SaidaDaProva,
) {
  const {finalizarAvaliacao} = useQuestionarioAlunoService();
  const avisar = useWhenOnTop(dialog.alert);

  const {send, flEnviando} = useSend(async () => {
    // The student may answer the question "Deseja prosseguir?" when the time is already over and the app has ended
    // the exam. Nothing is sent then.
    if (!isAberta()) return;
    const isAtual = captureSession();
    avaliacaoDigitalLog.finalizarAvaliacao(idQuestionarioAluno);
    const {ok} = await finalizarAvaliacao({idQuestionarioAluno});
    if (!isAtual()) return;
    // The server may have finished the exam although its answer got lost. It would refuse a second request, so the
    // app looks up the status of the attempt instead.
    const info = ok ? undefined : await conferir();
    if (ok || (info && isFinalizada(info))) encerrar('Parabéns', 'Você finalizou a avaliação');
    else avisar('Ocorreu um erro', 'Ocorreu um erro ao finalizar o questionário, tente novamente');
  });

  return {flFinalizandoQuestionario: flEnviando, finalizar: () => void send()};
}
