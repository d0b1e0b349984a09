import {useEffect, useEffectEvent} from 'react';

import {callQueue} from '@/core/basics/callQueue';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useAulasVistas} from '@/features/subjects/public/useAulasVistas';
import {useDisciplinaService} from '@/features/subjects/public/useDisciplinaService';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {flMaisNovo, lugaresNoAparelho, lugarNaResposta} from './lugarNoAparelho';
import {type Posicao, posicaoASalvar} from './posicaoASalvar';

/** In seconds of the video: after each such step the phone stores the position. */
const PASSO = 5;

// One after the other: a slow request could otherwise replace a newer position by an older one.
const emOrdem = callQueue();

export function useSalvarLugar(aula: AulaEmVigor) {
  const {userDetail} = useGlobalContextService();
  const {buscarAulaDeOndeParou, gravarLogAulaOndeParou} = useDisciplinaService();
  const {reenviarVistas} = useAulasVistas();
  const noAparelho = lugaresNoAparelho(userDetail?.cdUsuario);

  const anotar = useEffectEvent(() => {
    const posicao = posicaoASalvar(aula.ler());
    if (posicao) void noAparelho.anotar(...posicao);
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

  // If the server's position can't be read, nothing is sent, because it may be further on.
  const flPodeGravar = async ([log, idAula, flLugarIncerto]: Posicao): Promise<boolean> => {
    if (!flLugarIncerto) return true;
    const guardado = lugarNaResposta(await buscarAulaDeOndeParou(idAula, log.cdTipoAula));
    return guardado !== undefined && flMaisNovo(log, guardado);
  };

  return async (posicao: Posicao | undefined): Promise<void> => {
    if (!posicao) return;
    void reenviarVistas();
    const [log, idAula] = posicao;
    void noAparelho.anotar(...posicao);
    const isCurrent = captureSession();
    await emOrdem(async () => {
      // After a sign-out the position would be saved for the next student.
      if (!isCurrent() || !(await flPodeGravar(posicao)) || !isCurrent()) return;
      const {ok} = await gravarLogAulaOndeParou(log, idAula);
      if (ok) await noAparelho.esquecer(log, idAula);
    });
  };
}
