/*
 * Keeps the chosen playback speed in memory for the components beneath the provider, starting at
 * normal speed.
 */
import {createContext, type ReactNode, use, useMemo, useState} from 'react';

import {type OpcaoVelocidade, velocidadeNormal} from './velocidades';

interface Velocidade {
  velocidadePlayer: OpcaoVelocidade;
  setVelocidadePlayer: (velocidade: OpcaoVelocidade) => void;
}

const VelocidadePlayerContext = createContext<Velocidade>({
  velocidadePlayer: velocidadeNormal,
  // Without a provider, a choice has no effect and readers stay at normal speed.
  setVelocidadePlayer: () => undefined,
});

export function VelocidadePlayerProvider({children}: {children: ReactNode}) {
  const [velocidadePlayer, setVelocidadePlayer] = useState(velocidadeNormal);
  // The object stays the same until the speed changes, so other renders of the provider don't
  // render its readers.
  const value = useMemo(() => ({velocidadePlayer, setVelocidadePlayer}), [velocidadePlayer]);
  return <VelocidadePlayerContext value={value}>{children}</VelocidadePlayerContext>;
}

export const useVelocidadePlayerContext = () => use(VelocidadePlayerContext);
