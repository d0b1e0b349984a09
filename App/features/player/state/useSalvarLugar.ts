import {useEffect, useEffectEvent} from 'react';

import {callQueue} from '../../../core/platform/services/callQueue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useAulasVistas} from '../../subjects/public/useAulasVistas';
import {useDisciplinaService} from '../../subjects/public/useDisciplinaService';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {flMaisNovo, lugaresNoAparelho, lugarNaResposta} from './lugarNoAparelho';
import {type Posicao, posicaoASalvar} from './posicaoASalvar';

/** The phone notes the place whenever it has moved so many seconds. */
const PASSO = 5;

// A slow request must not bring back an older place.
const emOrdem = callQueue();

/** Sends places to the university. Until one has arrived, and while a class plays, the phone remembers it. */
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

  /** A class that began without its stored place must not take that place now. Unanswered, the phone's note waits. */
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
    const isCurrent = naSessao();
    await emOrdem(async () => {
      // After a sign-out it would land under the next student.
      if (!isCurrent() || !(await flPodeGravar(posicao)) || !isCurrent()) return;
      const {ok} = await gravarLogAulaOndeParou(log, idAula);
      if (ok) await noAparelho.esquecer(log, idAula);
    });
  };
}
