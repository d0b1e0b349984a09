import {useEffect, useEffectEvent, useRef} from 'react';

import {type ChaveQuestoes, isAindaAberto, relerQuestoes} from './carregarQuestoes';

/** A reload that has failed or was put off is made up for when the student leaves the question. */
export function useRecarga(chave: ChaveQuestoes, avisar: (mensagem: string) => void) {
  const flDevida = useRef(false);

  const carregar = async () => {
    flDevida.current = false;
    const carga = await relerQuestoes(chave);
    if (carga.outcome === 'failed') {
      flDevida.current = true;
      avisar(carga.error);
    }
    return carga;
  };
  const recarregar = async () =>
    isAindaAberto(chave.idQuestionario) ? carregar() : ({outcome: 'superseded'} as const);

  const aoSair = useEffectEvent(() => {
    if (flDevida.current) void recarregar();
  });
  useEffect(() => () => aoSair(), []);

  return {
    carregar,
    recarregar,
    adiar: () => {
      flDevida.current = true;
    },
    isDevida: () => flDevida.current,
  };
}
