import {useEffect, useEffectEvent, useState} from 'react';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import {useLatest} from '@/core/hooks/useLatest';
import {anexoDe, buscarEndereco, isAudio} from './anexosDaConversa';

/** By the id of the message. An entry without an address means that loading it failed. */
export type Audios = ReadonlyMap<number, string | undefined>;

/** The addresses expire, so they are loaded again with the messages, when `nrResposta` rises. */
export function useAudios(mensagens: readonly MensagemConversa[], nrResposta: number): Audios {
  const [audios, setAudios] = useState<Audios>(() => new Map());
  const take = useLatest();

  const buscar = useEffectEvent(() => {
    const isLatest = take();
    mensagens.forEach(async mensagem => {
      const anexo = anexoDe(mensagem);
      if (!anexo || !isAudio(anexo) || mensagem.flAudioExpirado) return;
      const url = await buscarEndereco(anexo);
      if (isLatest()) setAudios(antes => new Map(antes).set(mensagem.id, url ?? antes.get(mensagem.id)));
    });
  });
  useEffect(() => buscar(), [nrResposta]);

  return audios;
}
