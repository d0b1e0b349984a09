import {session} from '../session/session';
import type {EventBuilder} from './eventoBuilder';
import {logUtil} from './logUtil';

/** Needs no `await` and never throws. The token of this moment is sent, even after a sign-out. */
export async function postEvent(fill: (evento: EventBuilder) => EventBuilder): Promise<void> {
  const sentBy = session.snapshot();
  const builder = await logUtil.eventoBuilder();
  if (builder) await logUtil.criarEvento(fill(builder).build(), sentBy);
}
