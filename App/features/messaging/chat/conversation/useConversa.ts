import {useRef, useState} from 'react';

import type {Conversa} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {usePolling} from '@/core/hooks/usePolling';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {aplicarResposta, estadoInicial, ultimaLida} from './conversa';

export function useConversa(conversa: Conversa) {
  const {getConversa} = mainApi();
  const [estado, setEstado] = useState(() => estadoInicial(conversa));
  /** Numbers of requests: the last one answered, and the last one when the student last sent a message. */
  const [nrResposta, setNrResposta] = useState(0);
  const [nrNoEnvio, setNrNoEnvio] = useState(0);
  const nrPedido = useRef(0);
  const lastRead = useRef<number>(undefined);
  const anterior = useRef<Promise<unknown>>(undefined);

  async function buscar() {
    const nr = ++nrPedido.current;
    const resposta = await getConversa(conversa.id, {lastRead: lastRead.current});
    if (!resposta.ok) return {ok: false as const};
    const mensagens = resposta.data ?? [];
    lastRead.current = ultimaLida(mensagens) ?? lastRead.current;
    setEstado(antes => aplicarResposta(antes, mensagens));
    setNrResposta(nr);
    return {ok: true as const, data: true};
  }

  // Each load waits for the one before: an older answer that came last could reopen a closed conversation.
  const carga = useLoad(async () => {
    const vez = Promise.resolve(anterior.current).then(buscar);
    anterior.current = vez;
    return vez;
  });

  usePolling(
    () => {
      if (!carga.flFetching) void carga.fetch();
    },
    EnvironmentConfig.mensagemRefreshTime,
    false,
  );

  return {
    estado,
    setEstado,
    nrResposta,
    /** Messages may be missing, and the student mustn't take the one just sent for lost. */
    flDesatualizada: nrResposta <= nrNoEnvio,
    onEnviada: () => setNrNoEnvio(nrPedido.current),
    carga,
  };
}
