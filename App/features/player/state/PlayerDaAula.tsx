/*
 * Shares one player with the components beneath the provider and renders the sheet that asks for
 * the reason of a dislike. The player carries the store `aula`, which `useAulaEmVigor` subscribes
 * to, so a component can follow one part of the class's state.
 */
import {createContext, type ReactNode, useContext, useSyncExternalStore} from 'react';

import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {MotivosNaoCurtirComponent} from '../sheets/MotivosNaoCurtirComponent';
import type {EstadoDaAula} from './EstadoDaAula';
import {useWrapperAssistirAulaComponentState} from './useWrapperAssistirAulaComponentState';

type PlayerDaAula = ReturnType<typeof useWrapperAssistirAulaComponentState>;

/**
 * Null marks a missing provider, which `usePlayerDaAula` turns into an error.
 */
const PlayerDaAulaContext = createContext<PlayerDaAula | null>(null);

export function PlayerDaAulaProvider({children}: {children: ReactNode}) {
  const player = useWrapperAssistirAulaComponentState();
  const {motivosRef, onInformarFeedbackNaoCurtir, onCancelarInformarFeedbackNaoCurtir} = player;
  return (
    <PlayerDaAulaContext value={player}>
      {children}
      <SharedBottomSheetComponent
        ref={motivosRef}
        component={MotivosNaoCurtirComponent}
        componentProps={{
          onFechar: onInformarFeedbackNaoCurtir,
          onCancelar: onCancelarInformarFeedbackNaoCurtir,
        }}
      />
    </PlayerDaAulaContext>
  );
}

export function usePlayerDaAula(): PlayerDaAula {
  const player = useContext(PlayerDaAulaContext);
  if (!player) throw new Error('usePlayerDaAula must be used within a PlayerDaAulaProvider');
  return player;
}

/** When the class's state changes, the component renders again only if the chosen value does. */
export function useAulaEmVigor<T>(escolher: (aula: EstadoDaAula) => T): T {
  const {aula} = usePlayerDaAula();
  // Snapshots are compared by identity, so `escolher` must return a primitive or an object that is
  // kept in the state. One that is built anew on each call would make React render over and over.
  return useSyncExternalStore(aula.assinar, () => escolher(aula.ler()));
}
