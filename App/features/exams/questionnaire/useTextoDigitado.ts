import {useEffect, useEffectEvent, useState} from 'react';

import type {RespostaProps} from './Alteracao';
import {useRascunho} from './useRascunho';

/** The text of an answer: what was typed and not sent is there again when the question opens. */
export function useTextoDigitado({questao, disabled, onAlterar}: RespostaProps) {
  const guardada = questao.resposta?.resposta ?? '';
  const [texto, setTexto] = useState(guardada);
  const rascunho = useRascunho(questao.idQuestao);

  const digitar = (novo: string) => {
    setTexto(novo);
    const flNova = novo !== '' && novo !== guardada;
    onAlterar(flNova ? {resposta: novo} : undefined);
    if (flNova) rascunho.gravar({guardada, resposta: novo});
    else rascunho.esquecer();
  };

  const retomar = useEffectEvent((digitada: Awaited<ReturnType<typeof rascunho.ler>>) => {
    if (digitada?.guardada === guardada && texto === guardada) digitar(digitada.resposta);
  });
  useEffect(() => {
    if (disabled) return undefined;
    let flAtual = true;
    void rascunho.ler().then(digitada => flAtual && retomar(digitada));
    return () => {
      flAtual = false;
    };
  }, [disabled, rascunho]);

  return [texto, digitar] as const;
}
