import {useRef, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {atMost} from '../../../core/hooks/atMost';
import {useLatest} from '../../../core/hooks/useLatest';
import {dataOf} from '../../../core/http/dataOf';
import {naSessao} from '../../../core/session/naSessao';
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
 * The schedule record of an attempt, as the server gave it last. It is read again by itself when it should have
 * changed. Once there is one, a reading that fails is repeated until one succeeds.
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

  /** Gives nothing when the record can't be read. Of readings that overlap only the newest is kept. */
  const ler = async (id = idQuestionarioAluno): Promise<Leitura | undefined> => {
    const isUltima = tomar();
    const isAtual = naSessao();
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
    /** The latest reading got no answer. */
    flSemResposta,
    /** The count has come to its end, or none has begun. */
    flZerada: !contagem || contagem.segundos <= 0 || contagem === zerada,
    /** The student has seen the questions: the instructions don't come back. */
    flIniciada,
    ler,
    /** What the server says of the attempt after a request that failed: it may have taken effect all the same. */
    conferir: async () => (await atMost(ESPERA_PELA_SITUACAO, ler()))?.info,
    /** After an accepted start: the record says so a moment later. */
    iniciar: (espera: number) => {
      mostrarProva();
      setRelerEm(Date.now() + espera);
    },
  };
}

export type Conferir = ReturnType<typeof useLeituraDoAgendamento>['conferir'];
