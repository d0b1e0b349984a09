/*
 * Holds the state of the class player and hands it out through two contexts. One carries the state
 * itself and renders its readers at every change; the other carries a fixed pair of reader and
 * setter for components that only act on the player. A ref joins the two, refreshed after each
 * commit of the provider.
 */
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';

import {type EstadoPlayerAula, estadoPlayerInicial} from './EstadoPlayerAula';

type PlayerContext = readonly [EstadoPlayerAula, Dispatch<SetStateAction<EstadoPlayerAula>>];

interface Acesso {
  lerEstadoPlayer: () => EstadoPlayerAula;
  setEstadoPlayer: Dispatch<SetStateAction<EstadoPlayerAula>>;
}

const WrapperAssistirAulaContext = createContext<PlayerContext | null>(null);
const AcessoContext = createContext<Acesso | null>(null);

/** Lies outside all screens, so that a class goes on playing when the student changes the screen. */
export function WrapperAssistirAulaProvider({children}: {children: ReactNode}) {
  const [estado, setEstadoPlayer] = useState(estadoPlayerInicial);
  const atual = useRef(estado);
  // Without dependencies it runs after every commit. Until then `lerEstadoPlayer` still returns
  // the former state, so a change that builds on a pending one needs the updater form of
  // `setEstadoPlayer`.
  useLayoutEffect(() => {
    atual.current = estado;
  });
  const value = useMemo(() => [estado, setEstadoPlayer] as const, [estado]);
  // The empty dependencies keep this object the same, which is what spares its readers a render;
  // the ref lets it still read the current state.
  const acesso = useMemo(() => ({lerEstadoPlayer: () => atual.current, setEstadoPlayer}), []);
  return (
    <AcessoContext value={acesso}>
      <WrapperAssistirAulaContext value={value}>{children}</WrapperAssistirAulaContext>
    </AcessoContext>
  );
}

function usePlayerContext<T>(context: React.Context<T | null>): T {
  const value = useContext(context);
  // Null is the default of both contexts, so a missing provider fails here at once, with a clear
  // message.
  if (!value) throw new Error('The class player must be used within a WrapperAssistirAulaProvider');
  return value;
}

export const useWrapperAssistirAula = () => usePlayerContext(WrapperAssistirAulaContext);

/** Unlike `useWrapperAssistirAula` it doesn't render long lists again each time the state changes. */
export const useAcessoAoPlayer = () => usePlayerContext(AcessoContext);
