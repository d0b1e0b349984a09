import {createContext, type ReactNode, useContext, useSyncExternalStore} from 'react';

import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {MotivosNaoCurtirComponent} from '../sheets/MotivosNaoCurtirComponent';
import type {EstadoDaAula} from './EstadoDaAula';
import {useWrapperAssistirAulaComponentState} from './useWrapperAssistirAulaComponentState';

export type PlayerDaAula = ReturnType<typeof useWrapperAssistirAulaComponentState>;

const PlayerDaAulaContext = createContext<PlayerDaAula | null>(null);

/**
 * Gives the components inside the open player access to its state. This state lasts until the player is closed, even
 * if the student changes to another class.
 */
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

/** Gives the state of the open player and the functions that control it. */
export function usePlayerDaAula(): PlayerDaAula {
  const player = useContext(PlayerDaAulaContext);
  if (!player) throw new Error('usePlayerDaAula must be used within a PlayerDaAulaProvider');
  return player;
}

/**
 * Reads one value of the class being played: `useAulaEmVigor(({currentTime}) => currentTime)`. The component renders
 * again only if that value changes.
 */
export function useAulaEmVigor<T>(escolher: (aula: EstadoDaAula) => T): T {
  const {aula} = usePlayerDaAula();
  return useSyncExternalStore(aula.assinar, () => escolher(aula.ler()));
}
