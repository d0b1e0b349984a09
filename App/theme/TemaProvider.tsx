import {createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState} from 'react';
import {Appearance} from 'react-native';

import {useGlobalContextService} from '../core/session/GlobalContextProvider';
import {useStorageService} from '../core/session/useStorageService';
import {AparenciaTipos} from './AparenciaTipos';
import {resolverAparencia} from './resolverAparencia';

const STORAGE_KEY = 'aparencia';

interface TemaContextValue {
  /** The chosen appearance, one of `AparenciaTipos`. */
  tipoTema: number;
  /** The applied appearance: 1 or 2, undefined until the stored choice has been read. */
  aparencia: number | undefined;
  setAparencia: (aparencia: number) => void;
  definirTema: (tipoTema: number) => Promise<void>;
}

const TemaContext = createContext<TemaContextValue | null>(null);

export function useTemaContextService() {
  const tema = useContext(TemaContext);
  if (!tema) throw new Error('useTema deve ser usado dentro de TemaProvider');
  return tema;
}

/** Holds the student's choice of appearance, which outlives the sign-out, and follows the phone's setting. */
export function TemaProvider({children}: {children: ReactNode}) {
  const {aparencia, setAparencia} = useGlobalContextService();
  const storage = useStorageService();
  const [tipoTema, setTipoTema] = useState<number>(AparenciaTipos.default);
  // Read by the phone's events and by the late answer of the storage, which outlive a render.
  const chosen = useRef<number | null>(null);

  const apply = (tipo: number) => {
    chosen.current = tipo;
    setTipoTema(tipo);
    setAparencia(resolverAparencia(tipo, Appearance.getColorScheme()));
  };

  const definirTema = async (tipo: number) => {
    apply(tipo);
    await storage.set(STORAGE_KEY, String(tipo));
  };

  useEffect(() => {
    const load = async () => {
      const stored = await storage.get(STORAGE_KEY);
      if (chosen.current !== null) return;
      if (stored) apply(parseInt(stored, 10));
      else await definirTema(AparenciaTipos.default);
    };
    load().catch(() => {
      // An unreadable choice may well be readable at the next start: follow the phone and leave it alone.
      if (chosen.current === null) apply(AparenciaTipos.default);
    });

    const subscription = Appearance.addChangeListener(({colorScheme}) => {
      if ((chosen.current ?? AparenciaTipos.default) === AparenciaTipos.default)
        setAparencia(resolverAparencia(AparenciaTipos.default, colorScheme));
    });
    return () => subscription.remove();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const tema = {tipoTema, aparencia, setAparencia, definirTema};
  return <TemaContext.Provider value={tema}>{children}</TemaContext.Provider>;
}
