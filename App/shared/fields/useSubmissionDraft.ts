import {useMemo} from 'react';

import {operations, useOperation} from '@/core/hooks/operations';
import {type Draft, draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {withinSession} from '@/core/session/withinSession';
import type {TypedText} from './useFieldText';

/**
 * Keeps what was typed or attached until it has arrived. A form opened during the sending waits, or it would show what
 * has been sent.
 */
export function useSubmissionDraft<T extends object = TypedText>(name: string, id: string | number) {
  const cdUsuario = useGlobalContextService().userDetail?.cdUsuario;
  const operation = `${name} ${id}`;
  const {isRunning, once} = useOperation(operation);

  const draft = useMemo((): Draft<T> => {
    const kept = draftOf<T>(name, cdUsuario, id);
    return {...kept, read: () => operations.ended(operation).then(kept.read)};
  }, [name, cdUsuario, id, operation]);

  return {
    draft,
    flEnviando: isRunning,
    send: <Outcome extends {end: string} | undefined>(
      submit: () => Promise<Outcome>,
    ): Promise<Outcome | undefined> =>
      once(async () => {
        const outcome = await withinSession(submit());
        if (outcome?.end === 'enviado') draft.forget();
        return outcome;
      }),
  };
}
