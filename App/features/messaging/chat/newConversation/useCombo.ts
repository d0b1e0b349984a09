import {useEffect, useEffectEvent, useState} from 'react';

import type {Codigo} from '../../../../api/types';
import {useLoad} from '../../../../core/hooks/useLoad';
import type {Outcome} from '../../../../store/requestOf';

/** The entries of one select. They are asked for whenever `chave`, the choice that they depend on, is another one. */
export function useCombo<State, Item>(
  chave: Codigo | undefined,
  pedir: () => Promise<Outcome<State>>,
  itensDe: (state: State) => Item[],
) {
  const carga = useLoad<Item[], []>(
    async () => {
      const resposta = await pedir();
      if (resposta.outcome === 'ok') return {ok: true, data: itensDe(resposta.state)};
      return {ok: false, dsFalha: resposta.outcome === 'failed' ? resposta.error : undefined};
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

/** The last choice that there was: made again after it was taken back, it asks for nothing new. */
export function useUltimaEscolha(escolha: Codigo | undefined): Codigo | undefined {
  const [ultima, setUltima] = useState(escolha);
  if (escolha !== undefined && escolha !== ultima) setUltima(escolha);
  return escolha ?? ultima;
}
