import {useEffect, useEffectEvent} from 'react';

import {callQueue} from '@/core/basics/callQueue';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useAulasVistas} from '@/features/subjects/public/useAulasVistas';
import {useDisciplinaService} from '@/features/subjects/public/useDisciplinaService';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {flMaisNovo, lugaresNoAparelho, lugarNaResposta} from './lugarNoAparelho';
import {type Posicao, posicaoASalvar} from './posicaoASalvar';

/** While a class is playing, its position is stored on the phone each time it has moved by this many seconds. */
const PASSO = 5;

// Positions are sent one after the other. Otherwise a slow request could replace a newer position by an older one.
const emOrdem = callQueue();

/**
 * Saves on the server where the student stops in a class. The phone keeps the position until the server has accepted
 * it.
 */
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

  /**
   * Tells whether the position may be sent to the server. If the app didn't know the server's position while the
   * class was playing, it reads that position now, because a position further on must not be replaced. If that fails,
   * nothing is sent, and the phone keeps its copy for later.
   */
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
      // After a sign-out nothing is sent, because the position would be saved for the next student.
      if (!isCurrent() || !(await flPodeGravar(posicao)) || !isCurrent()) return;
      const {ok} = await gravarLogAulaOndeParou(log, idAula);
      if (ok) await noAparelho.esquecer(log, idAula);
    });
  };
}
