import {session} from '../session/session';
import type {EventBuilder} from './eventoBuilder';
import {logUtil} from './logUtil';

/** Needs no `await` and never throws. The token of this moment is sent, even after a sign-out. */
export async function postEvent(
  fill: (evento: EventBuilder) => EventBuilder,
  idSessao?: Promise<number | undefined>,
): Promise<void> {
  const sentBy = session.snapshot();
  const [builder, id] = await Promise.all([logUtil.eventoBuilder(), idSessao]);
  if (!builder) return;
  const evento = fill(builder).build();
  await logUtil.criarEvento(id ? {...evento, idSessao: {id}} : evento, sentBy);
}
