import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useMemo,
  useState,
} from 'react';

import {type EstadoPlayerAula, estadoPlayerInicial} from './EstadoPlayerAula';

type PlayerContext = readonly [EstadoPlayerAula, Dispatch<SetStateAction<EstadoPlayerAula>>];

export const WrapperAssistirAulaContext = createContext<PlayerContext | null>(null);

/** Holds the class player's state above all stacks: a class plays on whatever screen comes and goes. */
export function WrapperAssistirAulaProvider({children}: {children: ReactNode}) {
  const [estado, setEstado] = useState(estadoPlayerInicial);
  const value = useMemo(() => [estado, setEstado] as const, [estado]);
  return <WrapperAssistirAulaContext value={value}>{children}</WrapperAssistirAulaContext>;
}

/** The class player's state and its setter; a writer keeps the fields that it doesn't change. */
export function useWrapperAssistirAula(): PlayerContext {
  const value = useContext(WrapperAssistirAulaContext);
  if (!value) throw new Error('useWrapperAssistirAula must be used within a WrapperAssistirAulaProvider');
  return value;
}
