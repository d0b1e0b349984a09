/*
 * Holds a written answer while it is typed, reports it through `onAlterar` and keeps it as a draft
 * together with the saved answer it started from.
 */
import {useState} from 'react';

import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import type {RespostaProps} from './Alteracao';
import {useRascunho} from './useRascunho';

export function useTextoDigitado({questao, disabled, onAlterar}: RespostaProps) {
  const guardada = questao.resposta?.resposta ?? '';
  const [texto, setTexto] = useState(guardada);
  const rascunho = useRascunho(questao.idQuestao);

  const digitar = (novo: string) => {
    setTexto(novo);
    // With "abc" saved, typing "abcd" reports a change and saves a draft; returning to "abc" or
    // clearing the field reports undefined and drops the draft.
    const flNova = novo !== '' && novo !== guardada;
    onAlterar(flNova ? {resposta: novo} : undefined);
    if (flNova) rascunho.save({guardada, resposta: novo});
    else rascunho.forget();
  };

  useRestoredDraft(disabled ? undefined : rascunho, digitada => {
    // Otherwise an old draft would replace an answer that was sent from another device.
    if (digitada?.guardada === guardada && texto === guardada) digitar(digitada.resposta);
  });

  return [texto, digitar] as const;
}
