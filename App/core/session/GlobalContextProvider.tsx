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
  /** Null until the request for it has ended, "" if it brought no result. */
  tipoAluno: string | null;
  /** 1 is light, 2 is dark. */
  aparencia: number | null;
}

interface State extends Fields {
  /** The usage log's session, as it was stored when the app started. */
  idSessao: string | null;
  /** Whether the app signs in by itself at its start. */
  isLoginOpen: boolean;
  /** Also true if the stored session couldn't be read. */
  flAppInicializado: boolean;
}

type Setters = {[K in keyof Fields as `set${Capitalize<K>}`]: (value: Fields[K]) => void};

export interface GlobalContextValue extends State, Setters {
  cdUsuario: string | undefined;
  /** That of the student's first course. */
  cdCurso: string | undefined;
  cursoList: Curso[];
  /** Empties only the phone's storage, not this context. */
  limparSessao: (callback?: () => void) => Promise<void>;
  /** Empties only this context, not the phone's storage. */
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

/** Every screen reads this context, and an equal value would re-render them all. */
const withFields = (fields: Partial<State>) => (current: State) => {
  const names = Object.keys(fields) as (keyof State)[];
  return names.every(name => isSame(fields[name], current[name])) ? current : {...current, ...fields};
};

const GlobalContext = createContext<GlobalContextValue | null>(null);

function limparSessao(callback: () => void = () => undefined): Promise<void> {
  session.forbidRecreation();
  return session.clear().then(callback);
}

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
    void loadStoredSession().then(stored => setState(withFields({...stored, flAppInicializado: true})));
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
