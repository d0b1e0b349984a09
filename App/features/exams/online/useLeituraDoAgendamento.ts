import {useRef, useState} from 'react';

import type {Codigo} from '@/api/types';
import {atMost} from '@/core/basics/atMost';
import {useLatest} from '@/core/hooks/useLatest';
import {dataOf} from '@/core/http/dataOf';
import {captureSession} from '@/core/session/captureSession';
import {
  type Contagem,
  ESPERA_PARA_RELER,
  fimDe,
  isEmAndamento,
  type Leitura,
  lerAgendamento,
  mudaEm,
} from './relogioDaProva';
import {useNoMomento} from './useNoMomento';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';
import {useSaltoDoRelogio} from './useSaltoDoRelogio';

const ESPERA_PELA_SITUACAO = 15_000;

/**
 * Holds the latest schedule record of an attempt, and reads it again when it has probably changed. Once a first
 * record has arrived, a failed reading is repeated every few seconds until one succeeds.
 */
export function useLeituraDoAgendamento(idQuestionarioAluno: Codigo) {
  const {buscarInfoAgendamento} = useQuestionarioAlunoService();
  const tomar = useLatest();
  const ultima = useRef<Leitura>(undefined);
  const iniciada = useRef(false);
  const [leitura, setLeitura] = useState<Leitura>();
  const [relerEm, setRelerEm] = useState<number>();
  const [zerada, setZerada] = useState<Contagem>();
  const [flIniciada, setFlIniciada] = useState(false);
  const [flSemResposta, setFlSemResposta] = useState(false);

  const mostrarProva = () => {
    iniciada.current = true;
    setFlIniciada(true);
  };

  /**
   * Reads the exam's schedule record, which contains its status and the time left. Gives undefined if that fails. If
   * several readings overlap, only the newest one changes the screen.
   */
  const ler = async (id = idQuestionarioAluno): Promise<Leitura | undefined> => {
    const isUltima = tomar();
    const isAtual = captureSession();
    const pedidaEm = Date.now();
    setRelerEm(undefined);
    const info = dataOf(await buscarInfoAgendamento(id));
    if (!isAtual()) return undefined;
    const lida = info && lerAgendamento(info, Date.now(), ultima.current, pedidaEm);
    if (!isUltima()) return lida;
    setFlSemResposta(!lida);
    if (lida) {
      ultima.current = lida;
      if (isEmAndamento(lida.info)) mostrarProva();
      setLeitura(lida);
      setRelerEm(mudaEm(lida, iniciada.current));
    } else if (ultima.current) setRelerEm(Date.now() + ESPERA_PARA_RELER);
    return lida;
  };

  useNoMomento(relerEm, () => void ler());
  useSaltoDoRelogio(() => void (leitura && ler()));
  const contagem = leitura?.contagem;
  useNoMomento(contagem && fimDe(contagem), () => setZerada(contagem));

  return {
    leitura,
    /** Whether the app couldn't read the exam's schedule record the last time. */
    flSemResposta,
    /** Whether the countdown has reached zero or hasn't begun. */
    flZerada: !contagem || contagem.segundos <= 0 || contagem === zerada,
    /**
     * Whether the exam has been started. The screen then shows the questions, and never goes back to the
     * instructions.
     */
    flIniciada,
    ler,
    /**
     * Reads the status of the attempt after a failed request, because the server may have carried out the request
     * although its answer got lost.
     */
    conferir: async () => (await atMost(ESPERA_PELA_SITUACAO, ler()))?.info,
    /**
     * Call this when the server has accepted the start of the exam. Shows the questions at once, and reads the exam's
     * schedule record again after `espera` milliseconds, because the server needs a moment to show the exam as
     * running.
     */
    iniciar: (espera: number) => {
      mostrarProva();
      setRelerEm(Date.now() + espera);
    },
  };
}

export type Conferir = ReturnType<typeof useLeituraDoAgendamento>['conferir'];
