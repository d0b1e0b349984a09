import {useSyncExternalStore} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {createValue} from '@/core/basics/createValue';
import {lookTwice} from '@/core/http/lookTwice';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import {isSameId} from '@/core/texts/isSameId';
import {useFinanceiroService} from '../public/useFinanceiroService';

// Both values below live outside the hook, because the list of charges is mounted anew at each return to its tab.
// Inside the hook they would be lost, and the same slip might be issued twice.
/** The number of the slip for which a new one is being issued. */
const emCurso = createValue<{boleto?: Codigo}>({});
/** The new slip number for each replaced one. A list loaded earlier may still show the replaced number. */
const novosBoletos = new Map<string, Codigo>();
session.onRaise(() => {
  novosBoletos.clear();
  emCurso.change({boleto: undefined});
});

/** Issues a new slip for an expired one. The old slip can't be paid any more. */
export function useReemissao(recarregar: () => Promise<Cobranca[] | undefined>) {
  const {realizarArrasto} = useFinanceiroService();

  async function pedirNovo(boleto: Codigo): Promise<Codigo | undefined> {
    const conhecido = novosBoletos.get(String(boleto));
    if (conhecido) return conhecido;
    const {ok, data} = await realizarArrasto({boleto});
    return (ok && data?.boleto) || undefined;
  }

  /**
   * Has a new slip issued for an expired one, and reloads the list of charges. Gives the charge with the new slip, or
   * undefined if the list doesn't contain it.
   */
  async function reemitir(boleto: Codigo, {cobranca}: Cobranca): Promise<Cobranca | undefined> {
    const isCurrent = captureSession();
    emCurso.change({boleto});
    const novo = await pedirNovo(boleto);
    if (!isCurrent()) return undefined;
    if (novo && !isSameId(novo, boleto)) novosBoletos.set(String(boleto), novo);
    // Whether this is the charge with the new slip. If the server's answer was lost, `novo` is missing, but the slip
    // may have been issued all the same. The charge then still has its charge number, but another slip number.
    const isNova = (aberta: Cobranca) =>
      novo
        ? isSameId(aberta.boleto, novo)
        : isSameId(aberta.cobranca, cobranca) && !isSameId(aberta.boleto, boleto);
    const nova = await lookTwice(async () => (await recarregar())?.find(isNova));
    if (isCurrent()) emCurso.change({boleto: undefined});
    return nova;
  }

  return {
    reemitindo: useSyncExternalStore(emCurso.listen, () => emCurso.get().boleto),
    isReemitindo: () => emCurso.get().boleto !== undefined,
    reemitir,
  };
}
