import {useSyncExternalStore} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {createValue} from '@/core/basics/createValue';
import {lookTwice} from '@/core/http/lookTwice';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import {isSameId} from '@/core/texts/isSameId';
import {useFinanceiroService} from '../public/useFinanceiroService';

// Both outside the hook, which remounts with its tab: the same slip might otherwise be issued twice.
const emCurso = createValue<{boleto?: Codigo}>({});
/** New slip numbers by the replaced ones, which a list that was loaded earlier may still show. */
const novosBoletos = new Map<string, Codigo>();
session.onRaise(() => {
  novosBoletos.clear();
  emCurso.change({boleto: undefined});
});

/** The old slip can't be paid any more. */
export function useReemissao(recarregar: () => Promise<Cobranca[] | undefined>) {
  const {realizarArrasto} = useFinanceiroService();

  async function pedirNovo(boleto: Codigo): Promise<Codigo | undefined> {
    const conhecido = novosBoletos.get(String(boleto));
    if (conhecido) return conhecido;
    const {ok, data} = await realizarArrasto({boleto});
    return (ok && data?.boleto) || undefined;
  }

  /** Gives undefined if the reloaded list doesn't contain the new slip. */
  async function reemitir(boleto: Codigo, {cobranca}: Cobranca): Promise<Cobranca | undefined> {
    const isCurrent = captureSession();
    emCurso.change({boleto});
    const novo = await pedirNovo(boleto);
    if (!isCurrent()) return undefined;
    if (novo && !isSameId(novo, boleto)) novosBoletos.set(String(boleto), novo);
    // If the answer got lost, the charge with the new slip is known by its other slip number.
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
