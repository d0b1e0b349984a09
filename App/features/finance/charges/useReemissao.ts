import {useSyncExternalStore} from 'react';

import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {createValue} from '../../../core/hooks/createValue';
import {lookTwice} from '../../../core/http/lookTwice';
import {naSessao} from '../../../core/session/naSessao';
import {session} from '../../../core/session/session';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useFinanceiroService} from '../public/useFinanceiroService';

// Both outlive the list, which is made anew at each return to its tab: no slip is issued twice.
/** The slip that is being issued again. */
const emCurso = createValue<{boleto?: Codigo}>({});
/** The new numbers by the dead ones, which an older list may still show. */
const novosBoletos = new Map<string, Codigo>();
session.onRaise(() => {
  novosBoletos.clear();
  emCurso.change({boleto: undefined});
});

/** Gives an expired slip a new number. The old one is dead from then on. */
export function useReemissao(recarregar: () => Promise<Cobranca[] | undefined>) {
  const {realizarArrasto} = useFinanceiroService();

  async function pedirNovo(boleto: Codigo): Promise<Codigo | undefined> {
    const conhecido = novosBoletos.get(String(boleto));
    if (conhecido) return conhecido;
    const {ok, data} = await realizarArrasto({boleto});
    return (ok && data?.boleto) || undefined;
  }

  /** Resolves with the charge as it stands afterwards, or with nothing when it can't be found. */
  async function reemitir(boleto: Codigo, {cobranca}: Cobranca): Promise<Cobranca | undefined> {
    const isCurrent = naSessao();
    emCurso.change({boleto});
    const novo = await pedirNovo(boleto);
    if (!isCurrent()) return undefined;
    if (novo && !mesmoCodigo(novo, boleto)) novosBoletos.set(String(boleto), novo);
    // Without an answer the slip may have been issued all the same: the charge then has another number.
    const isNova = (aberta: Cobranca) =>
      novo
        ? mesmoCodigo(aberta.boleto, novo)
        : mesmoCodigo(aberta.cobranca, cobranca) && !mesmoCodigo(aberta.boleto, boleto);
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
