import {useState} from 'react';

import {useGlobalContextService} from '../session/GlobalContextProvider';
import type {UserDetail} from '../session/types';
import {getFirstCdCurso} from '../texts/cursos';
import {perfilEnum} from './perfilEnum';

const INITIAL_STATE = {
  isEAD: false,
  isHibrido: false,
  isPresencial: false,
  isProfissionalizante: false,
  isTecnico: false,
  cdCurso: null as string | null,
  isColaborador: false,
  isBlackList: false,
  /** True, in spite of its name, if the request for the kind of student has ended without a result. */
  isFetchinngTipoAluno: false,
  cdUsuario: undefined as string | undefined,
  inicializado: false,
};

export type UserState = typeof INITIAL_STATE;

/** The state is derived only once, so a later `tipoAluno` doesn't change it. */
export function useUserState(): {state: UserState} {
  const {userDetail, tipoAluno} = useGlobalContextService();
  const [state, setState] = useState(INITIAL_STATE);
  if (!state.inicializado && userDetail && tipoAluno !== null) setState(derive(userDetail, tipoAluno));
  return {state};
}

function derive({nmPerfil, cursoList, cdUsuario}: UserDetail, tipoAluno: string): UserState {
  const perfil = nmPerfil?.toLowerCase();
  return {
    isEAD: perfil === perfilEnum.alunoEAD,
    isHibrido: perfil === perfilEnum.alunoHibrido,
    isPresencial: perfil === perfilEnum.alunoPresencial,
    isProfissionalizante: perfil === perfilEnum.alunoProfissionalizante,
    isTecnico: perfil === perfilEnum.alunoTecnico,
    cdCurso: getFirstCdCurso(cursoList),
    isColaborador: tipoAluno === 'colaborador',
    isBlackList: tipoAluno === 'blacklist',
    isFetchinngTipoAluno: !tipoAluno,
    cdUsuario,
    inicializado: true,
  };
}
