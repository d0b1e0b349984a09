import {useLayoutEffect, useMemo, useRef} from 'react';

import {operations, useOperation} from '@/core/hooks/operations';
import {dialog} from '@/core/platform/dialog';
import {type Draft, draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {withinSession} from '@/core/session/withinSession';
import type {TypedText} from './useFieldText';

interface KeptDraft<Sent> extends TypedText {
  /** What was sent to the server with this text. With it the app can find out later whether the text has arrived. */
  nova?: Sent;
}

interface DraftOptions<Sent> {
  /**
   * `name` and `id` tell in which form the text is typed, for instance a new conversation and the id of its
   * recipient. The phone keeps one text for each combination.
   */
  name: string;
  id: string | number;
  /**
   * Asks the server whether something that was sent earlier has arrived. If so, returns the title and the text of a
   * dialog that tells the student. Otherwise returns undefined.
   */
  messageIfArrived: (sent: Sent) => Promise<[dsTitulo: string, dsMensagem?: string] | undefined>;
}

/**
 * Keeps the text of something that must not be sent twice, such as an answer, until it has arrived.
 *
 * 1. The phone keeps what the student types, so the text is still there if the student closes the form or the app.
 * 2. `send` sends the text. Until that has ended, `flEnviando` locks the form, even if the student closes it and
 *    opens it again.
 * 3. If the text has arrived, it is deleted.
 * 4. If the app couldn't find out whether the text has arrived, the phone keeps it. The next time the form opens,
 *    `messageIfArrived` asks the server. If the text has arrived after all, it is deleted and a dialog tells the
 *    student. Otherwise the form shows the text again.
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
      // Tells the student in a dialog of the phone and not in the form, because the student may have left the form by
      // now.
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
