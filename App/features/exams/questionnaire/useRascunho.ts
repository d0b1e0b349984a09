import {useMemo} from 'react';

import type {Codigo} from '@/api/types';
import {draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';

interface RespostaDigitada {
  /** The answer that the server had stored when the draft was typed. */
  guardada: string;
  resposta: string;
}

export function useRascunho(idQuestao: Codigo) {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  return useMemo(
    () => draftOf<RespostaDigitada>('respostaDigitada', cdUsuario, idQuestao),
    [cdUsuario, idQuestao],
  );
}
