import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

export interface OpcaoVelocidade {
  label: string;
  /** The rate of the video. */
  value: number;
}

interface VelocidadePlayer {
  velocidadePlayer: OpcaoVelocidade;
  setVelocidadePlayer: (opcao: OpcaoVelocidade) => void;
}

const normal: OpcaoVelocidade = {label: 'Normal', value: 1};

const VelocidadePlayerContext = createContext<VelocidadePlayer>({
  velocidadePlayer: normal,
  setVelocidadePlayer: () => {},
});

/** One playback speed for all classes that are played until the player closes. */
export function VelocidadePlayerProvider({children}: {children: ReactNode}) {
  const [velocidadePlayer, setVelocidadePlayer] = useState(normal);
  const value = useMemo(() => ({velocidadePlayer, setVelocidadePlayer}), [velocidadePlayer]);
  return <VelocidadePlayerContext value={value}>{children}</VelocidadePlayerContext>;
}

export const useVelocidadePlayerContext = () => useContext(VelocidadePlayerContext);
