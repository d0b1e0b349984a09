import {useRef, useState} from 'react';

import type {Conversa} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {usePolling} from '@/core/hooks/usePolling';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {aplicarResposta, estadoInicial, ultimaLida} from './conversa';

/** The messages and the state of a conversation. They are loaded again at regular intervals. */
export function useConversa(conversa: Conversa) {
  const {getConversa} = mainApi();
  const [estado, setEstado] = useState(() => estadoInicial(conversa));
  /**
   * The requests for messages are numbered. `nrResposta` is the number of the latest request that was answered.
   * `nrNoEnvio` is the number of the latest request at the moment when the student last sent a message. Only the
   * answer to a later request can contain that message.
   */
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

  // Each load waits for the one before. Otherwise an old answer, without the message that the student has just sent,
  // could arrive last, and the screen would treat the message as not loaded yet.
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
    /**
     * Whether messages may be missing from the list. This is so until the server's first answer has arrived, and
     * after each message that the student sends, until an answer can contain that message. Meanwhile the screen shows
     * that it is loading or that loading has failed, so that the student doesn't take the message for lost.
     */
    flDesatualizada: nrResposta <= nrNoEnvio,
    onEnviada: () => setNrNoEnvio(nrPedido.current),
    carga,
  };
}
