import {useMemo} from 'react';

import type {Codigo} from '@/api/types';
import {draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';

interface RespostaDigitada {
  /** The answer that the server had stored when the student typed the draft. */
  guardada: string;
  resposta: string;
}

/** Gives access to the stored draft of an answer: what the student has typed but not sent. */
export function useRascunho(idQuestao: Codigo) {
  const {userDetail} = useGlobalContextService();
  const cdUsuario = userDetail?.cdUsuario;
  return useMemo(
    () => draftOf<RespostaDigitada>('respostaDigitada', cdUsuario, idQuestao),
    [cdUsuario, idQuestao],
  );
}
