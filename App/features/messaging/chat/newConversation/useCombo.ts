import {useEffect, useEffectEvent, useState} from 'react';

import type {Codigo} from '@/api/types';
import {useLoad} from '@/core/hooks/useLoad';
import type {Outcome} from '@/store/requestOf';

/** Loads the entries whenever `chave` changes, but nothing while it is undefined. */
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

/** Still gives a choice that was cleared, because the student may repeat it. */
export function useUltimaEscolha(escolha: Codigo | undefined): Codigo | undefined {
  const [ultima, setUltima] = useState(escolha);
  if (escolha !== undefined && escolha !== ultima) setUltima(escolha);
  return escolha ?? ultima;
}
