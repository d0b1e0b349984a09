/*
 * Reads the state of an exam from the server and keeps it fresh. Nothing is read until the caller
 * uses `ler`, `conferir` or `iniciar`. From then on a reading can set the moment of the next one
 * in `relerEm`, which `useNoMomento` turns into a timer, and a jump of the phone's clock asks for
 * a reading too.
 */
import {useRef, useState} from 'react';

import type {Codigo} from '@/api/types';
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

export function useLeituraDoAgendamento(idQuestionarioAluno: Codigo) {
  const {buscarInfoAgendamento} = useQuestionarioAlunoService();
  const tomar = useLatest();
  // Refs, because `ler` needs the values of now after its `await`, when those of its render may be
  // old.
  const ultima = useRef<Leitura>(undefined);
  const iniciada = useRef(false);
  const [leitura, setLeitura] = useState<Leitura>();
  const [relerEm, setRelerEm] = useState<number>();
  // Holds the countdown that ran out instead of a flag, so that a new countdown from a later
  // reading doesn't count as run out.
  const [zerada, setZerada] = useState<Contagem>();
  const [flIniciada, setFlIniciada] = useState(false);
  const [flSemResposta, setFlSemResposta] = useState(false);

  const mostrarProva = () => {
    iniciada.current = true;
    setFlIniciada(true);
  };

  const ler = async (id = idQuestionarioAluno): Promise<Leitura | undefined> => {
    const isUltima = tomar();
    const isAtual = captureSession();
    const pedidaEm = Date.now();
    setRelerEm(undefined);
    const info = dataOf(await buscarInfoAgendamento(id));
    if (!isAtual()) return undefined;
    const lida = info && lerAgendamento(info, Date.now(), ultima.current, pedidaEm);
    // An overtaken reading still goes to its caller, but must not replace the state set by a newer
    // one.
    if (!isUltima()) return lida;
    // A failed reading leaves the earlier `leitura` in place. It is tried again only if there was
    // an earlier one.
    setFlSemResposta(!lida);
    if (lida) {
      ultima.current = lida;
      if (isEmAndamento(lida.info)) mostrarProva();
      setLeitura(lida);
      // Must come after `mostrarProva`, which changes the ref at once, while `flIniciada` would
      // still have its old value here.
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
    flSemResposta,
    flZerada: !contagem || contagem.segundos <= 0 || contagem === zerada,
    /** Stays true, so that the screen never goes back to the instructions. */
    flIniciada,
    ler,
    /** For use after a failed request, which the server may have carried out although its answer got lost. */
    conferir: async () => (await ler())?.info,
    /** `espera` is in milliseconds: the server needs a moment to show the exam as running. */
    iniciar: (espera: number) => {
      mostrarProva();
      setRelerEm(Date.now() + espera);
    },
  };
}

export type Conferir = ReturnType<typeof useLeituraDoAgendamento>['conferir'];
