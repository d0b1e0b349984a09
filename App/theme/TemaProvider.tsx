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
  /** The appearance that the student has chosen, one of `AparenciaTipos`. */
  tipoTema: number;
  /** The appearance in use: 1 light, 2 dark. Null until the stored choice has been read. */
  aparencia: number | null;
  setAparencia: (aparencia: number | null) => void;
  /** Changes the appearance at once. Resolves when the choice is stored. */
  definirTema: (tipoTema: number) => Promise<void>;
}

const TemaContext = createContext<TemaContextValue | null>(null);

export function useTemaContextService() {
  const tema = useContext(TemaContext);
  if (!tema) throw new Error('useTema deve ser usado dentro de TemaProvider');
  return tema;
}

/** Applies the appearance that the student has chosen, or the phone's. The choice stays stored after a sign-out. */
export function TemaProvider({children}: {children: ReactNode}) {
  const {aparencia, setAparencia} = useGlobalContextService();
  const [tipoTema, setTipoTema] = useState<number>(AparenciaTipos.default);
  // True once the student has chosen an appearance. The stored choice, which may still be loading then, no longer
  // replaces it.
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
      // The stored choice can't be read now, but perhaps at the next start. So the phone's setting is used for now,
      // and the stored choice isn't overwritten.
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
