import {useEffect, useEffectEvent, useState} from 'react';

import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import type {Outcome} from '@/store/requestOf';

/**
 * Loads the entries of a drop-down list. `chave` is the student's choice on which the entries depend: they are loaded
 * again when it changes, and not at all while it is undefined.
 */
export function useCombo<State, Item>(
  chave: Codigo | undefined,
  pedir: () => Promise<Outcome<State>>,
  itensDe: (state: State) => Item[],
) {
  const carga = useLoad<Item[], []>(
    async () => {
      const resposta = await pedir();
      if (resposta.outcome === 'ok') return {ok: true, data: itensDe(resposta.state)};
      return {ok: false, failureText: resposta.outcome === 'failed' ? resposta.error : undefined};
    },
    {manual: true},
  );
  const carregar = useEffectEvent(() => void carga.fetch());
  useEffect(() => {
    if (chave !== undefined) carregar();
  }, [chave]);
  return carga;
}

export type CargaDoCombo<Item> = ReturnType<typeof useCombo<unknown, Item>>;

/**
 * Gives the current choice. After the student has cleared it, still gives the last choice, because the entries that
 * depend on it needn't be loaded again if the student makes the same choice.
 */
export function useUltimaEscolha(escolha: Codigo | undefined): Codigo | undefined {
  const [ultima, setUltima] = useState(escolha);
  if (escolha !== undefined && escolha !== ultima) setUltima(escolha);
  return escolha ?? ultima;
}
