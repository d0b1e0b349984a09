import {createContext, type ReactNode, useContext, useSyncExternalStore} from 'react';

import {SharedBottomSheetComponent} from '../../../shared/sheets/SharedBottomSheetComponent';
import {MotivosNaoCurtirComponent} from '../sheets/MotivosNaoCurtirComponent';
import type {EstadoDaAula} from './EstadoDaAula';
import {useWrapperAssistirAulaComponentState} from './useWrapperAssistirAulaComponentState';

export type PlayerDaAula = ReturnType<typeof useWrapperAssistirAulaComponentState>;

const PlayerDaAulaContext = createContext<PlayerDaAula | null>(null);

/** Lives as long as the player is open, whatever class plays in it. */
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

/** What the open player can be asked to do, and how it is shown. */
export function usePlayerDaAula(): PlayerDaAula {
  const player = useContext(PlayerDaAulaContext);
  if (!player) throw new Error('usePlayerDaAula must be used within a PlayerDaAulaProvider');
  return player;
}

/** One thing of the class in force: `useAulaEmVigor(({currentTime}) => currentTime)` draws again only when it changes. */
export function useAulaEmVigor<T>(escolher: (aula: EstadoDaAula) => T): T {
  const {aula} = usePlayerDaAula();
  return useSyncExternalStore(aula.assinar, () => escolher(aula.ler()));
}
