import {useEffect, useEffectEvent} from 'react';

import {callQueue} from '../../../core/platform/services/callQueue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useDisciplinaService} from '../../subjects/public/useDisciplinaService';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {lugaresNoAparelho} from './lugarNoAparelho';
import {posicaoASalvar} from './posicaoASalvar';

/** The phone notes the place whenever it has moved so many seconds. */
const PASSO = 5;

// A slow request must not bring back an older place.
const emOrdem = callQueue();

/** Sends places to the university. Until one has arrived, and while a class plays, the phone remembers it. */
export function useSalvarLugar(aula: AulaEmVigor) {
  const {userDetail} = useGlobalContextService();
  const {gravarLogAulaOndeParou} = useDisciplinaService();
  const noAparelho = lugaresNoAparelho(userDetail?.cdUsuario);

  const anotar = useEffectEvent(() => {
    const posicao = posicaoASalvar(aula.ler());
    if (posicao) noAparelho.anotar(...posicao);
  });
  useEffect(() => {
    let anotado = 0;
    return aula.assinar(() => {
      const {currentTime} = aula.ler();
      if (Math.abs(currentTime - anotado) < PASSO) return;
      anotado = currentTime;
      anotar();
    });
  }, [aula]);

  return async (posicao: ReturnType<typeof posicaoASalvar>): Promise<void> => {
    if (!posicao) return;
    noAparelho.anotar(...posicao);
    const isCurrent = naSessao();
    await emOrdem(async () => {
      // After a sign-out it would land under the next student.
      if (!isCurrent()) return;
      const {ok} = await gravarLogAulaOndeParou(...posicao);
      if (ok) await noAparelho.esquecer(...posicao);
    });
  };
}
