/*
 * Shares the state of sponsored mobile data and the functions that control it with the components
 * below the provider. They reach it through the hook at the end, which throws outside the
 * provider.
 */
import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

import {sponsoredData} from '@/core/platform/services/sponsoredData';

interface ContextoInternetPatrocinada {
  isActiveSponsoredData: boolean;
  /** Listens to the mobile operator's library until the returned function is called. */
  useSponsoredData: () => () => void;
  startSponsoredData: () => Promise<unknown>;
  stopSponsoredData: () => Promise<unknown>;
  toggleSponsoredData: () => void;
}

const Contexto = createContext<ContextoInternetPatrocinada | null>(null);

const onSdStateChange = () => undefined;
/**
 * Calls no hook, so an effect may call it. Defined outside the component, it stays the same
 * function, and effects that depend on it don't subscribe again on each render.
 */
const useSponsoredData = () => sponsoredData.onStateChange(onSdStateChange);

/** "Internet patrocinada" is mobile data that the university pays for. */
export function InternetPatrocinadaContextProvider({children}: {children: ReactNode}) {
  const [isActiveSponsoredData, setActive] = useState(false);
  const value = useMemo(
    () => ({
      isActiveSponsoredData,
      useSponsoredData,
      startSponsoredData: sponsoredData.start,
      stopSponsoredData: sponsoredData.stop,
      // Flips the flag at once, without waiting for the library to finish.
      toggleSponsoredData: () => {
        void (isActiveSponsoredData ? sponsoredData.stop() : sponsoredData.start());
        setActive(!isActiveSponsoredData);
      },
    }),
    [isActiveSponsoredData],
  );
  return <Contexto value={value}>{children}</Contexto>;
}

export function useInternetPatrocinadaContextService(): ContextoInternetPatrocinada {
  const value = useContext(Contexto);
  if (!value)
    throw new Error('useInternetPatrocinadaContext must be used within a InternetPatrocinadaContextProvider');
  return value;
}
