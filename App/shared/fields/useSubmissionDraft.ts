import {useLayoutEffect, useMemo, useRef} from 'react';

import {operations, useOperation} from '@/core/hooks/operations';
import {dialog} from '@/core/platform/dialog';
import {type Draft, draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {withinSession} from '@/core/session/withinSession';
import type {TypedText} from './useFieldText';

interface KeptDraft<Sent> extends TypedText {
  /** What was sent with this text, to find out later whether it has arrived. */
  nova?: Sent;
}

interface DraftOptions<Sent> {
  name: string;
  id: string | number;
  messageIfArrived: (sent: Sent) => Promise<[dsTitulo: string, dsMensagem?: string] | undefined>;
}

/** If nobody knows whether a text has arrived, the form asks the server the next time it opens. */
export function useSubmissionDraft<Sent>({name, id, messageIfArrived}: DraftOptions<Sent>) {
  const cdUsuario = useGlobalContextService().userDetail?.cdUsuario;
  const operation = `${name} ${id}`;
  const {isRunning, once} = useOperation(operation);
  const latest = useRef(messageIfArrived);
  useLayoutEffect(() => {
    latest.current = messageIfArrived;
  });

  const draft = useMemo(() => {
    const kept = draftOf<KeptDraft<Sent>>(name, cdUsuario, id);
    async function withoutArrived(typed: KeptDraft<Sent>, sent: Sent) {
      const message = await withinSession(latest.current(sent));
      if (!message) return typed;
      kept.forget();
      // The student may have left the form by now.
      dialog.alert(...message);
      return null;
    }
    return {
      ...kept,
      async read() {
        await operations.ended(operation);
        const typed = await kept.read();
        const sent = typed?.nova;
        return sent ? operations.inTurn(operation, () => withoutArrived(typed, sent)) : typed;
      },
    } satisfies Draft<KeptDraft<Sent>>;
  }, [name, cdUsuario, id, operation]);

  return {
    draft,
    flEnviando: isRunning,
    send: <Outcome extends {end: string}>(
      dsTexto: string,
      sent: Sent,
      submit: (sent: Sent) => Promise<Outcome>,
    ): Promise<Outcome | undefined> =>
      once(async () => {
        draft.save({dsTexto, nova: sent});
        const outcome = await submit(sent);
        if (outcome.end === 'enviado') draft.forget();
        return outcome;
      }),
  };
}
