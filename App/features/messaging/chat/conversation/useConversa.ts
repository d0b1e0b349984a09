import {useRef, useState} from 'react';

import type {Conversa} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useLoad} from '../../../../core/hooks/useLoad';
import {usePolling} from '../../../../core/hooks/usePolling';
import {EnvironmentConfig} from '../../../../core/settings/EnvironmentConfig';
import {aplicarResposta, estadoInicial, ultimaLida} from './conversa';

/** The messages of a conversation and how it stands, read again from time to time. */
export function useConversa(conversa: Conversa) {
  const {getConversa} = useMainApi();
  const [estado, setEstado] = useState(() => estadoInicial(conversa));
  /** The latest request that was answered, and the latest one when a message was sent. */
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

  // One after the other: the load after a send has to bring the sent message.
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
    /** Nothing has come since the opening or the last sent message, which nobody should take for lost. */
    flDesatualizada: nrResposta <= nrNoEnvio,
    onEnviada: () => setNrNoEnvio(nrPedido.current),
    carga,
  };
}
