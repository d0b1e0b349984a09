import {useLayoutEffect, useMemo, useRef} from 'react';

import {operations, useOperation} from '../../core/hooks/operations';
import {dialog} from '../../core/platform/dialog';
import {type Draft, draftOf} from '../../core/session/draftOf';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {withinSession} from '../../core/session/withinSession';
import type {TypedText} from './useFieldText';

interface KeptDraft<Sent> extends TypedText {
  /** It went out with this, and nobody has heard of its end. */
  nova?: Sent;
}

interface DraftOptions<Sent> {
  /** What is sent, and to whom: each has a text of its own. */
  name: string;
  id: string | number;
  /** What the student reads where it went out before, and has arrived after all. */
  messageIfArrived: (sent: Sent) => Promise<[dsTitulo: string, dsMensagem?: string] | undefined>;
}

/**
 * What is typed for something that is sent once. The phone keeps it until that has arrived, also where the student
 * hears of it late: whoever opens the form again meanwhile finds the field locked, then empty.
 */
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
      // He may have left the form by now, where the text was all that told of it.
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
