import {createContext, type ReactNode, useContext, useEffect, useMemo, useState} from 'react';

import {isSame} from '../basics/isSame';
import {recordsOf} from '../basics/recordsOf';
import {setFlExibirMenu} from '../navigation/menuVisibility';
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
  /** The kind of student, such as "colaborador". Null until the server has been asked; "" if the server gave none. */
  tipoAluno: string | null;
  /** The appearance in use: 1 light, 2 dark. */
  aparencia: number | null;
}

interface State extends Fields {
  /** The id of the usage log's session, as it was stored when the app started. */
  idSessao: string | null;
  /**
   * Whether the app signs in by itself at its start: the last login was neither refused nor abandoned, and the
   * student hasn't signed out.
   */
  isLoginOpen: boolean;
  /** Whether the stored session has been read. Also true if reading it failed. */
  flAppInicializado: boolean;
}

type Setters = {[K in keyof Fields as `set${Capitalize<K>}`]: (value: Fields[K]) => void};

export interface GlobalContextValue extends State, Setters {
  cdUsuario: string | undefined;
  /** The code of the student's first course, which the app treats as the current one. */
  cdCurso: string | undefined;
  cursoList: Curso[];
  /** Empties the session's values in the phone's storage. The values in this context stay. */
  limparSessao: (callback?: () => void) => Promise<void>;
  /** Empties the session's values in this context. The values in the phone's storage stay. */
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
  isLoginOpen: false,
  flAppInicializado: false,
};

/**
 * Changes the state only if a value really differs. Every screen reads this context, so setting an equal value would
 * re-render all of them.
 */
const withFields = (fields: Partial<State>) => (current: State) => {
  const names = Object.keys(fields) as (keyof State)[];
  return names.every(name => isSame(fields[name], current[name])) ? current : {...current, ...fields};
};

const GlobalContext = createContext<GlobalContextValue | null>(null);

function limparSessao(callback: () => void = () => undefined): Promise<void> {
  session.forbidRecreation();
  return session.clear().then(callback);
}

/** Gives all screens the data of the signed-in student. */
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
    return {...setters, limparSessao, limparContext};
  }, []);

  useEffect(() => session.subscribe(change => setState(withFields(change))), []);
  useEffect(() => {
    loadStoredSession().then(stored => setState(withFields({...stored, flAppInicializado: true})));
  }, []);

  const value = useMemo(() => {
    const cursoList = recordsOf(state.userDetail?.cursoList);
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
