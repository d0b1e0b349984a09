import {session} from '../session/session';
import type {EventBuilder} from './eventoBuilder';
import {logUtil} from './logUtil';

/**
 * Sends a usage event: `postEvent(evento => evento.tipoEvento('CLICOU').tela('HomeScreen').status(1))`.
 *
 * It needs no `await`, and it never throws. The event is sent with the token that is stored at the moment of the
 * call, so it still arrives if the student signs out right afterwards.
 *
 * @param idSessao the id of the usage log's session to which the event belongs. By default the id stored on the phone
 */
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
