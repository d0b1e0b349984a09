import {session} from '../session/session';
import type {EventoBuilder} from './eventoBuilder';
import {logUtil} from './logUtil';

/**
 * Posts a usage event: `registrarEvento(evento => evento.tipoEvento('CLICOU').tela('HomeScreen').status(1))`.
 * Nobody needs to wait for it: it goes out in the name of the session of this call, also after a sign-out. It ends when
 * the post has ended, and no failure comes out of it.
 *
 * `idSessao`: the row of the usage log that the event belongs to, where the stored one may be another by then.
 */
export async function registrarEvento(
  fill: (evento: EventoBuilder) => EventoBuilder,
  idSessao?: Promise<number | undefined>,
): Promise<void> {
  const sentBy = session.snapshot();
  const [builder, id] = await Promise.all([logUtil.eventoBuilder(), idSessao]);
  if (!builder) return;
  const evento = fill(builder).build();
  await logUtil.criarEvento(id ? {...evento, idSessao: {id}} : evento, sentBy);
}
