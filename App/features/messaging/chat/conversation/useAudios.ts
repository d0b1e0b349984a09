import {useEffect, useEffectEvent, useState} from 'react';

import type {MensagemConversa} from '../../../../api/main/atendimentoTypes';
import {useLatest} from '../../../../core/hooks/useLatest';
import {anexoDe, buscarEndereco, isAudio} from './anexosDaConversa';

/** By message: the address of its sound, or nothing when that could not be told. */
export type Audios = ReadonlyMap<number, string | undefined>;

/**
 * The sounds of the conversation. Each answer asks for all addresses again, as they hold only for a while; one that
 * doesn't come leaves the one before.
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
