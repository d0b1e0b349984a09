/*
 * Starts the attempt and opens its first question. One send runs through all the steps: a mock
 * exam first has its hours updated, then the start is requested, and a refusal is compared with a
 * fresh reading before it closes the screen. After a start, the exam is shown at once and the
 * first question is asked for twice, now and `ESPERA` later.
 */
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
  iniciar: (espera: number) => void;
  abrirPrimeira: () => void;
  conferir: Conferir;
}

const ESPERA = 1000;

export function useInicioDaProva(
  idQuestionarioAluno: Codigo,
  leitura: Leitura | undefined,
  {recusar}: SaidaDaProva,
  {iniciar, abrirPrimeira, conferir}: Acoes,
) {
  const {atualizarHorasSimuladoEnade, iniciarAvaliacao} = useQuestionarioAlunoService();
  const [flAceiteTermos, setFlAceiteTermos] = useState(false);
  // The server gives some questions only once the attempt has started, so the first one is asked for again.
  const [abrirEm, setAbrirEm] = useState<number>();
  useNoMomento(abrirEm, abrirPrimeira);

  const {send, flEnviando} = useSend(async () => {
    const isAtual = captureSession();
    avaliacaoDigitalLog.iniciouAvaliacao();
    if (leitura && isSimulado(leitura.info))
      await atualizarHorasSimuladoEnade({idQuestionarioAluno: leitura.info.idQuestionarioAluno});
    const dsRecusa = motivoDaRecusa(await iniciarAvaliacao({idQuestionarioAluno}));
    // The phone may have repeated a request whose answer got lost, and the server refuses the second one.
    const info = dsRecusa ? await conferir() : undefined;
    // The session may have changed during the requests, and then neither the refusal nor the start
    // may act on the screen.
    if (!isAtual()) return;
    // A refusal stands unless the fresh reading shows the exam as running, so it also stands if
    // that reading failed.
    if (dsRecusa && !(info && isEmAndamento(info))) return recusar('Ocorreu um erro', dsRecusa);
    announceSave();
    iniciar(ESPERA);
    abrirPrimeira();
    // With the `abrirPrimeira` of `useQuestoesDaProva` the second call does nothing if a question
    // is loaded or loading by then.
    setAbrirEm(Date.now() + ESPERA);
  });

  return {
    flAceiteTermos,
    setFlAceiteTermos,
    flIniciando: flEnviando,
    onResponderQuestoes: () => void send(),
  };
}
