import {useEffect, useEffectEvent, useState} from 'react';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import {useLatest} from '@/core/hooks/useLatest';
import {anexoDe, buscarEndereco, isAudio} from './anexosDaConversa';

/**
 * The address of each message's sound file, by the id of the message. Undefined if the address couldn't be loaded.
 */
export type Audios = ReadonlyMap<number, string | undefined>;

/**
 * Loads the addresses of all sound files in the conversation. The addresses expire after a while, so they are loaded
 * again each time the messages have been loaded (`nrResposta` then rises). If that fails for one file, its old
 * address stays.
 */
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
