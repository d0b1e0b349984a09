import {useSyncExternalStore} from 'react';

import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {createValue} from '../../../core/hooks/createValue';
import {lookTwice} from '../../../core/http/lookTwice';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useFinanceiroService} from '../public/useFinanceiroService';

// Both outlive the list, which is made anew at each return to its tab: no slip is issued twice.
/** By student, the slip that is being issued again. */
const emCurso = createValue<Record<string, Codigo | undefined>>({});
/** The new numbers by the dead ones, which an older list may still show. */
const novosBoletos = new Map<string, Codigo>();

/** Gives an expired slip a new number. The old one is dead from then on. */
export function useReemissao(recarregar: () => Promise<Cobranca[] | undefined>) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {realizarArrasto} = useFinanceiroService();

  async function pedirNovo(boleto: Codigo): Promise<Codigo | undefined> {
    const conhecido = novosBoletos.get(String(boleto));
    if (conhecido) return conhecido;
    const {ok, data} = await realizarArrasto({boleto});
    const novo = (ok && data?.boleto) || undefined;
    if (novo && !mesmoCodigo(novo, boleto)) novosBoletos.set(String(boleto), novo);
    return novo;
  }

  /** Resolves with the charge as it stands afterwards, or with nothing when it can't be found. */
  async function reemitir(boleto: Codigo, {cobranca}: Cobranca): Promise<Cobranca | undefined> {
    emCurso.change({[cdUsuario]: boleto});
    try {
      const novo = await pedirNovo(boleto);
      // Without an answer the slip may have been issued all the same: the charge then has another number.
      const isNova = (aberta: Cobranca) =>
        novo
          ? mesmoCodigo(aberta.boleto, novo)
          : mesmoCodigo(aberta.cobranca, cobranca) && !mesmoCodigo(aberta.boleto, boleto);
      return await lookTwice(async () => (await recarregar())?.find(isNova));
    } finally {
      emCurso.change({[cdUsuario]: undefined});
    }
  }

  return {
    reemitindo: useSyncExternalStore(emCurso.listen, () => emCurso.get()[cdUsuario]),
    isReemitindo: () => emCurso.get()[cdUsuario] !== undefined,
    reemitir,
  };
}
