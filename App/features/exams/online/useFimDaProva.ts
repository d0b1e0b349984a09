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

export function useFimDaProva(
  idQuestionarioAluno: Codigo,
  conferir: Conferir,
  {isAberta, encerrar}: SaidaDaProva,
) {
  const {finalizarAvaliacao} = useQuestionarioAlunoService();
  const concluir = () => encerrar('Parabéns', 'Você finalizou a avaliação');
  const avisar = useWhenOnTop(dialog.alert);

  const {send, flEnviando} = useSend(async () => {
    // The time may have ended the exam while the student was reading the question "Deseja prosseguir?".
    if (!isAberta()) return;
    const isAtual = captureSession();
    avaliacaoDigitalLog.finalizarAvaliacao(idQuestionarioAluno);
    const {ok} = await finalizarAvaliacao({idQuestionarioAluno});
    if (!isAtual()) return;
    // The server may have finished the exam although its answer got lost, and would refuse a second request.
    const info = ok ? undefined : await conferir();
    if (ok || (info && isFinalizada(info))) concluir();
    else avisar('Ocorreu um erro', 'Ocorreu um erro ao finalizar o questionário, tente novamente');
  });

  return {flFinalizandoQuestionario: flEnviando, finalizar: () => void send(), concluir};
}
