import {useState} from 'react';

import type {Codigo} from '@/api/types';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSend} from '@/core/hooks/useSend';
import {captureSession} from '@/core/session/captureSession';
import {avaliacaoDigitalLog} from './avaliacaoDigitalLog';
import {motivoDaRecusa} from './motivoDaRecusa';
import {isEmAndamento, isSimulado, type Leitura} from './relogioDaProva';
import type {Conferir} from './useLeituraDoAgendamento';
import {useNoMomento} from './useNoMomento';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import type {SaidaDaProva} from './useSaidaDaProva';

interface Acoes {
  /** Shows the questions, and reads the schedule record again after `espera` milliseconds. */
  iniciar: (espera: number) => void;
  abrirPrimeira: () => void;
  conferir: Conferir;
}

const ESPERA = 1000;

/** Starts an attempt. If the server refuses, the student sees the reason and returns to the screen before. */
export function useInicioDaProva(
  idQuestionarioAluno: Codigo,
  leitura: Leitura | undefined,
  {recusar}: SaidaDaProva,
  {iniciar, abrirPrimeira, conferir}: Acoes,
) {
  const {atualizarHorasSimuladoEnade, iniciarAvaliacao} = useQuestionarioAlunoService();
  const [flAceiteTermos, setFlAceiteTermos] = useState(false);
  // The moment when the first question is requested again if it couldn't be loaded. The server gives some questions
  // only after it has started the attempt.
  const [abrirEm, setAbrirEm] = useState<number>();
  useNoMomento(abrirEm, abrirPrimeira);

  const {send, flEnviando} = useSend(async () => {
    const isAtual = captureSession();
    avaliacaoDigitalLog.iniciouAvaliacao();
    if (leitura && isSimulado(leitura.info))
      await atualizarHorasSimuladoEnade({idQuestionarioAluno: leitura.info.idQuestionarioAluno});
    const dsRecusa = motivoDaRecusa(await iniciarAvaliacao({idQuestionarioAluno}));
    // Even if the server has refused the start, the exam may be running. This happens if the phone has sent the
    // request twice because the answer to the first one got lost: the server then refuses the second one. So the app
    // looks up whether the exam is running.
    const info = dsRecusa ? await conferir() : undefined;
    if (!isAtual()) return;
    if (dsRecusa && !(info && isEmAndamento(info))) return recusar('Ocorreu um erro', dsRecusa);
    announceSave();
    iniciar(ESPERA);
    abrirPrimeira();
    setAbrirEm(Date.now() + ESPERA);
  });

  return {
    flAceiteTermos,
    setFlAceiteTermos,
    flIniciando: flEnviando,
    onResponderQuestoes: () => void send(),
  };
}
