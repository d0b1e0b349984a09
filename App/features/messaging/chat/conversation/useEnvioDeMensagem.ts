import type {RefObject} from 'react';

import type {MensagemConversa, NovaMensagem} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import type {Texto} from '../../../../api/types';
import {useSend} from '../../../../core/hooks/useSend';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {lerRascunho, mudarRascunho} from './rascunhos';

interface Conversa {
  id: number;
  /** Who writes. */
  cdUsuario?: Texto;
  /** All that the server has told so far. */
  recebidas: RefObject<readonly MensagemConversa[]>;
  /** Asks for what is new, and tells whether it came. */
  reler: () => Promise<boolean>;
}

/**
 * Sends a message and tells whether the server has it. When its answer got lost the conversation itself tells, so that
 * no message arrives twice.
 */
export function useEnvioDeMensagem({id, cdUsuario, recebidas, reler}: Conversa) {
  const {postConversa} = useMainApi();

  const chegou = ({text, idCentralAnexo}: NovaMensagem, conhecidas: Set<number>): boolean =>
    recebidas.current.some(
      outra =>
        !conhecidas.has(outra.id) &&
        mesmoCodigo(outra.cdUser, cdUsuario) &&
        outra.text === text &&
        String(outra.idCentralAnexo ?? '') === String(idCentralAnexo ?? ''),
    );

  return useSend(async (nova: NovaMensagem): Promise<boolean> => {
    const chave = JSON.stringify(nova);
    const {incerta} = lerRascunho(id);
    const flRepetida = incerta?.chave === chave;
    if (flRepetida && !(await reler())) return false;
    if (flRepetida && chegou(nova, incerta.conhecidas)) return true;

    const conhecidas = flRepetida ? incerta.conhecidas : new Set(recebidas.current.map(outra => outra.id));
    const {ok} = await postConversa(id, nova);
    if (ok) return true;
    mudarRascunho(id, {incerta: {chave, conhecidas}});
    return (await reler()) && chegou(nova, conhecidas);
  });
}
