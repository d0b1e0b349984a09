import {useId} from 'react';

import type {Outcome} from '../http/sendOnce';
import {dialog} from '../platform/dialog';
import {captureSession} from '../session/captureSession';
import {joinPresent} from '../texts/joinPresent';
import {useOperation} from './operations';
import {useHoldScreen} from './useHoldScreen';
import {useOnTop} from './useOnTop';
import {announceSave, expectNews} from './useReloadAfterSave';
import {useSend} from './useSend';
import {useWhenOnTop} from './useWhenOnTop';

type Result = {end: Outcome['end']} | {ok: boolean};
type Sent<R> = Exclude<R, {end: 'falhou' | 'incerto'} | {ok: false}>;
type Failed<R> = Exclude<R, {end: 'enviado' | 'incerto'} | {ok: true}>;

export type Message = [title: string, text?: string];

export interface Ending {
  /** A student who has left the screen reads `messageIfAway` instead, if there is one. */
  message?: Message;
  messageIfAway?: Message;
  /** Shows `message` in place of the dialog. The screen stays blocked until a returned promise settles. */
  show?: (...message: Message) => unknown;
  /** Waits until the student is back on the screen, and never runs if she has closed it. */
  next?: () => unknown;
  /** Set this if the screen already shows the change: the lists then load again only two seconds later. */
  isShown?: boolean;
}

type EndingOf<R, A extends unknown[]> =
  Ending | ((result: R, ...args: A) => Ending | undefined | Promise<Ending | undefined>);

export interface Endings<A extends unknown[], R> {
  ifSent: EndingOf<Sent<R>, A>;
  ifFailed: EndingOf<Failed<R>, A>;
}

interface Options<A extends unknown[], R> extends Endings<A, R> {
  /** Only needed if the same can be sent from another screen, or again after a return to this one. */
  operation?: string;
  /** Precedes the text for a student who has left the screen, such as the name of the booked exam. */
  about?: string | null;
  /** The screen isn't held meanwhile. */
  canLeave?: boolean;
  /** Undefined means that nothing was sent. */
  send: (...args: A) => Promise<R | undefined>;
}

const withName = (name: string | null | undefined, [title, text]: Message): Message => [
  title,
  joinPresent(': ', name, text) || undefined,
];

const isSent = (result: Result) => ('end' in result ? result.end === 'enviado' : result.ok);

/** Holds the screen, tells the result even to a student who has left it, and reloads lists after success. */
export function useSendAndTell<A extends unknown[], R extends Result>(options: Options<A, R>) {
  const ownName = useId();
  const {isRunning, once} = useOperation(options.operation ?? ownName);
  const isOnTop = useOnTop();
  const goOn = useWhenOnTop((next: () => unknown) => void next());

  async function tell({message, messageIfAway, show = dialog.alert, next}: Ending) {
    if (!isOnTop()) {
      const toRead = messageIfAway ?? (message && withName(options.about, message));
      if (toRead) dialog.alert(...toRead);
    } else if (message) await show(...message);
    if (next) goOn(next);
  }

  const {send, flEnviando} = useSend(async (...args: A): Promise<void> => {
    const isCurrent = captureSession();
    const result = await once(() => options.send(...args));
    if (!result || !isCurrent() || ('end' in result && result.end === 'incerto')) return;
    const flEnviado = isSent(result);
    const ofResult = (flEnviado ? options.ifSent : options.ifFailed) as EndingOf<R, A>;
    const ending = typeof ofResult === 'function' ? await ofResult(result, ...args) : ofResult;
    if (!isCurrent()) return;
    if (flEnviado) (ending?.isShown ? expectNews : announceSave)();
    if (ending) await tell(ending);
  });
  useHoldScreen(flEnviando && !options.canLeave);

  return {send, flEnviando: flEnviando || isRunning};
}
