import {useMemo} from 'react';

import type {Codigo} from '../../../api/types';
import {foreground} from '../../../core/platform/phone/foreground';
import {keyValue} from '../../../core/platform/storage/keyValue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {parseStored} from '../../../core/session/parseStored';

interface Rascunho {
  /** The stored answer that it is to replace. */
  guardada: string;
  resposta: string;
}

const ESPERA = 500;
/** By key, what was typed a moment ago and isn't written yet. */
const recentes = new Map<string, Rascunho>();

const gravar = (chave: string, texto: string) => void keyValue.set(chave, texto).catch(() => undefined);

function gravarRecente(chave: string) {
  const rascunho = recentes.get(chave);
  if (rascunho) gravar(chave, JSON.stringify(rascunho));
  recentes.delete(chave);
}
// No timer ends while the app is away.
foreground.onLeave(() => [...recentes.keys()].forEach(gravarRecente));

const rascunhoDe = (chave: string) => ({
  ler: async (): Promise<Rascunho | null> =>
    recentes.get(chave) ?? parseStored<Rascunho>(await keyValue.get(chave).catch(() => null)),
  gravar(rascunho: Rascunho): void {
    // Whoever types without a pause is kept, too.
    if (!recentes.has(chave)) setTimeout(() => gravarRecente(chave), ESPERA);
    recentes.set(chave, rascunho);
  },
  esquecer(): void {
    recentes.delete(chave);
    gravar(chave, '');
  },
});

/**
 * What the student has typed as the answer to a question and not sent. The phone keeps it until it is sent or given up:
 * it may end the app while he looks something up in another one.
 */
export function useRascunho(idQuestao: Codigo) {
  const {userDetail} = useGlobalContextService();
  const chave = `respostaDigitada ${userDetail?.cdUsuario ?? ''} ${idQuestao}`;
  return useMemo(() => rascunhoDe(chave), [chave]);
}
