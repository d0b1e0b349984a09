import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import {Appearance, type ColorSchemeName} from 'react-native';

import {AsyncStorageService} from '../core/session/AsyncStorageService';
import {useGlobalContextService} from '../core/session/GlobalContextProvider';
import {AparenciaTipos} from './AparenciaTipos';
import {resolverAparencia} from './resolverAparencia';

const STORAGE_KEY = 'aparencia';
const storage = new AsyncStorageService();

interface TemaContextValue {
  /** The chosen appearance, one of `AparenciaTipos`. */
  tipoTema: number;
  /** The applied appearance: 1 or 2, null until the stored choice has been read. */
  aparencia: number | null;
  setAparencia: (aparencia: number | null) => void;
  /** Applies a choice at once; resolves when it is stored. */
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
  const [tipoTema, setTipoTema] = useState<number>(AparenciaTipos.default);
  // A choice made while the stored one is still being read wins over it.
  const chosen = useRef(false);

  const apply = useCallback(
    (tipo: number) => {
      chosen.current = true;
      setTipoTema(tipo);
      setAparencia(resolverAparencia(tipo, Appearance.getColorScheme()));
    },
    [setAparencia],
  );

  const definirTema = useCallback(
    (tipo: number) => {
      apply(tipo);
      return storage.set(STORAGE_KEY, String(tipo));
    },
    [apply],
  );

  const onStoredChoice = useEffectEvent((stored: string | null) => {
    if (chosen.current) return;
    if (stored) apply(parseInt(stored, 10));
    else definirTema(AparenciaTipos.default).catch(() => undefined);
  });

  const onPhoneChange = useEffectEvent((phone: ColorSchemeName | null) => {
    if (tipoTema === AparenciaTipos.default) setAparencia(resolverAparencia(tipoTema, phone));
  });

  useEffect(() => {
    storage.get(STORAGE_KEY).then(onStoredChoice, () => {
      // The choice may be readable again at the next start: follow the phone and leave it alone.
      if (!chosen.current) apply(AparenciaTipos.default);
    });
    const subscription = Appearance.addChangeListener(({colorScheme}) => onPhoneChange(colorScheme));
    return () => subscription.remove();
  }, [apply]);

  const tema = useMemo(
    () => ({tipoTema, aparencia, setAparencia, definirTema}),
    [tipoTema, aparencia, setAparencia, definirTema],
  );
  return <TemaContext value={tema}>{children}</TemaContext>;
}
