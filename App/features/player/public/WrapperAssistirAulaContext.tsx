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

export const WrapperAssistirAulaContext = createContext<PlayerContext | null>(null);
const AcessoContext = createContext<Acesso | null>(null);

/**
 * Holds the state of the class player outside all screens, so that a class goes on playing when the student changes
 * to another screen.
 */
export function WrapperAssistirAulaProvider({children}: {children: ReactNode}) {
  const [estado, setEstadoPlayer] = useState(estadoPlayerInicial);
  const atual = useRef(estado);
  useLayoutEffect(() => {
    atual.current = estado;
  });
  const value = useMemo(() => [estado, setEstadoPlayer] as const, [estado]);
  const acesso = useMemo(() => ({lerEstadoPlayer: () => atual.current, setEstadoPlayer}), []);
  return (
    <AcessoContext value={acesso}>
      <WrapperAssistirAulaContext value={value}>{children}</WrapperAssistirAulaContext>
    </AcessoContext>
  );
}

function usePlayerContext<T>(context: React.Context<T | null>): T {
  const value = useContext(context);
  if (!value) throw new Error('The class player must be used within a WrapperAssistirAulaProvider');
  return value;
}

/**
 * Gives the state of the class player and the function that sets it. This function replaces the whole state, so the
 * caller must copy the fields that stay the same.
 */
export const useWrapperAssistirAula = () => usePlayerContext(WrapperAssistirAulaContext);

/**
 * Gives functions that read and set the state of the class player. Unlike `useWrapperAssistirAula` it doesn't render
 * the component again when the state changes, which matters for long lists.
 */
export const useAcessoAoPlayer = () => usePlayerContext(AcessoContext);
