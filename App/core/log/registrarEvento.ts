import type {EventoBuilder} from './eventoBuilder';
import {logUtil} from './logUtil';

/**
 * Posts a usage event: `registrarEvento(evento => evento.tipoEvento('CLICOU').tela('HomeScreen').status(1))`.
 * Nobody needs to wait for it. It ends when the post has ended, and no failure comes out of it.
 */
export async function registrarEvento(fill: (evento: EventoBuilder) => EventoBuilder): Promise<void> {
  const evento = await logUtil.eventoBuilder();
  if (evento) await logUtil.criarEvento(fill(evento).build());
}
