import {useState} from 'react';

import {useRetomada} from '../../../core/session/useRetomada';
import type {RespostaProps} from './Alteracao';
import {useRascunho} from './useRascunho';

/** The text of an answer. What the student typed but didn't send is restored when the question opens again. */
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

  useRetomada(disabled ? undefined : rascunho, digitada => {
    if (digitada?.guardada === guardada && texto === guardada) digitar(digitada.resposta);
  });

  return [texto, digitar] as const;
}
