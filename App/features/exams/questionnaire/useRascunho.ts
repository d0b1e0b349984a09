import {useMemo} from 'react';

import type {Codigo} from '../../../api/types';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {rascunhoDe} from '../../../core/session/rascunhoDe';

interface RespostaDigitada {
  /** The stored answer that it is to replace. */
  guardada: string;
  resposta: string;
}

/** What the student has typed as the answer to a question and not sent. */
export function useRascunho(idQuestao: Codigo) {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  return useMemo(
    () => rascunhoDe<RespostaDigitada>('respostaDigitada', cdUsuario, idQuestao),
    [cdUsuario, idQuestao],
  );
}
