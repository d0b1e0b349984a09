import {createContext, useContext, useEffect, useMemo, useState, type ReactNode} from 'react';

import {isSame} from '../http/isSame';
import {registros} from '../http/registros';
import {logUtil, type LogUtilInstance} from '../log/logUtil';
import {setFlExibirMenu} from '../navigation/menuVisivel';
import {loadStoredSession} from './loadStoredSession';
import {session} from './session';
import type {ControleServico, Curso, UserDetail} from './types';

interface Fields {
  token: string | null;
  refreshToken: string | null;
  username: string | null;
  password: string | null;
  userDetail: UserDetail | null;
  ultimoUsuario: string | null;
  flagsControleServico: ControleServico[] | null;
  /** null until the student type has been looked up; "" when the look-up ended without one. */
  tipoAluno: string | null;
  /** The appearance applied now: 1 light, 2 dark. */
  aparencia: number | null;
}

interface State extends Fields {
  /** The usage-log session as it was stored when the app started. */
  idSessao: string | null;
  /** When the app started, the last login had been neither refused nor left: the app signs in by itself. */
  flLoginAberto: boolean;
  /** The stored session has been loaded, or could not be read. */
  flAppInicializado: boolean;
}

type Setters = {[K in keyof Fields as `set${Capitalize<K>}`]: (value: Fields[K]) => void};

export interface GlobalContextValue extends State, Setters {
  logUtil: LogUtilInstance;
  cdUsuario: string | undefined;
  /** The code of the first course, which counts as the current one. */
  cdCurso: string | undefined;
  cursoList: Curso[];
  /** Blanks the session keys in storage; the context keeps its values. */
  limparSessao: (callback?: () => void) => Promise<void>;
  /** Empties the session part of the context; storage keeps its values. */
  limparContext: () => void;
}

const INITIAL_STATE: State = {
  token: null,
  refreshToken: null,
  username: null,
  password: null,
  userDetail: null,
  ultimoUsuario: null,
  flagsControleServico: null,
  tipoAluno: null,
  aparencia: null,
  idSessao: null,
  flLoginAberto: false,
  flAppInicializado: false,
};

/** Every screen reads the context: a value that is set again, or a list fetched again, must not redraw them. */
const withFields = (fields: Partial<State>) => (current: State) => {
  const names = Object.keys(fields) as (keyof State)[];
  return names.every(name => isSame(fields[name], current[name])) ? current : {...current, ...fields};
};

const GlobalContext = createContext<GlobalContextValue | null>(null);

function limparSessao(callback: () => void = () => undefined): Promise<void> {
  session.forbidRecreation();
  return session.clear().then(callback);
}

/** Holds what the screens know about the signed-in student. */
export function GlobalContextProvider({children}: {children: ReactNode}) {
  const [state, setState] = useState(INITIAL_STATE);

  const operations = useMemo(() => {
    const change = (fields: Partial<State>) => setState(withFields(fields));
    const setters: Setters = {
      setToken: token => change({token}),
      setRefreshToken: refreshToken => change({refreshToken}),
      setUsername: username => change({username}),
      setPassword: password => change({password}),
      setUserDetail: userDetail => change({userDetail}),
      setUltimoUsuario: ultimoUsuario => change({ultimoUsuario}),
      setFlagsControleServico: flagsControleServico => change({flagsControleServico}),
      setTipoAluno: tipoAluno => change({tipoAluno}),
      setAparencia: aparencia => change({aparencia}),
    };
    const limparContext = () => {
      setFlExibirMenu(false);
      change({
        token: null,
        refreshToken: null,
        userDetail: null,
        flagsControleServico: null,
        tipoAluno: null,
      });
    };
    return {...setters, logUtil, limparSessao, limparContext};
  }, []);

  useEffect(() => session.subscribe(change => setState(withFields(change))), []);
  useEffect(() => {
    loadStoredSession().then(stored => setState(withFields({...stored, flAppInicializado: true})));
  }, []);

  const value = useMemo(() => {
    const cursoList = registros(state.userDetail?.cursoList);
    return {
      ...state,
      ...operations,
      cdUsuario: state.userDetail?.cdUsuario,
      cdCurso: cursoList[0]?.cdCurso,
      cursoList,
    };
  }, [state, operations]);

  return <GlobalContext value={value}>{children}</GlobalContext>;
}

export function useGlobalContextService(): GlobalContextValue {
  const value = useContext(GlobalContext);
  if (!value) throw new Error('useGlobalContext must be used within a GlobalContextProvider');
  return value;
}
