/*
 * Holds the student's choice of theme and derives from it the light or dark appearance, which
 * lives in the global context. At the start the stored choice is read and applied; without one,
 * the default is applied and stored. Later changes come from `definirTema`, or from the phone
 * while the choice is the default. The ref `chosen` settles the race between the first read and a
 * choice made meanwhile.
 */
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

import {AsyncStorageService} from '@/core/session/AsyncStorageService';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {AparenciaTipos} from './AparenciaTipos';
import {resolveAppearance} from './resolveAppearance';

const STORAGE_KEY = 'aparencia';
const storage = new AsyncStorageService();

interface ThemeContextValue {
  /** The student's choice, one of `AparenciaTipos`. */
  tipoTema: number;
  /** 1 is light, 2 dark. null until the stored choice has been read. */
  aparencia: number | null;
  /**
   * Changes only the appearance; the choice and what is stored stay as they are.
   */
  setAparencia: (aparencia: number | null) => void;
  definirTema: (tipoTema: number) => Promise<void>;
}

const TemaContext = createContext<ThemeContextValue | null>(null);

export function useTemaContextService() {
  const theme = useContext(TemaContext);
  if (!theme) throw new Error('useTema deve ser usado dentro de TemaProvider');
  return theme;
}

export function TemaProvider({children}: {children: ReactNode}) {
  const {aparencia, setAparencia} = useGlobalContextService();
  const [choice, setChoice] = useState<number>(AparenciaTipos.default);
  // Once an appearance is applied, the stored choice, which may still be loading, must not replace it.
  const chosen = useRef(false);

  // Shows a choice without storing it. Choice 2 gives 2 whatever the phone says; the default is
  // resolved with the phone's present setting.
  const apply = useCallback(
    (tipo: number) => {
      chosen.current = true;
      setChoice(tipo);
      setAparencia(resolveAppearance(tipo, Appearance.getColorScheme()));
    },
    [setAparencia],
  );

  const definirTema = useCallback(
    (tipo: number) => {
      // Applied before the write, so the screen doesn't wait for the storage. The caller gets the
      // promise of the write and has to handle its failure.
      apply(tipo);
      return storage.set(STORAGE_KEY, String(tipo));
    },
    [apply],
  );

  // An effect event sees the latest state without being a dependency, so the effect below needn't
  // run again when the choice changes.
  const onStoredChoice = useEffectEvent((stored: string | null) => {
    if (chosen.current) return;
    if (stored) apply(parseInt(stored, 10));
    else definirTema(AparenciaTipos.default).catch(() => undefined);
  });

  const onPhoneChange = useEffectEvent((phone: ColorSchemeName | null) => {
    // An explicit choice of light or dark outranks the phone.
    if (choice === AparenciaTipos.default) setAparencia(resolveAppearance(choice, phone));
  });

  useEffect(() => {
    storage.get(STORAGE_KEY).then(onStoredChoice, () => {
      // At the next start the stored choice may be readable again, so it isn't overwritten.
      if (!chosen.current) apply(AparenciaTipos.default);
    });
    const subscription = Appearance.addChangeListener(({colorScheme}) => onPhoneChange(colorScheme));
    return () => subscription.remove();
  }, [apply]);

  const theme = useMemo(
    () => ({tipoTema: choice, aparencia, setAparencia, definirTema}),
    [choice, aparencia, setAparencia, definirTema],
  );
  return <TemaContext value={theme}>{children}</TemaContext>;
}
