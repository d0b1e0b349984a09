import {useEffect, useEffectEvent} from 'react';

import {postEvent} from './postEvent';

interface EventData {
  tipoConteudo?: string;
  itemTela?: string;
  conteudo?: string | number | null;
  /** The short name of the subject that the event is about. */
  shortname?: string | null;
  /** A result or a message to record, usually the text of an error. */
  retorno?: string;
  /** 0 if the student's action failed, otherwise 1. */
  status?: number;
}

/** Records usage events of one screen. `logEvent` needs no `await`, and it never throws. */
export function screenEvents(screen: string) {
  const logEvent = (
    tipoEvento: string,
    {tipoConteudo, itemTela, conteudo, shortname, retorno, status = 1}: EventData = {},
  ): Promise<void> =>
    postEvent(evento => {
      evento.tela(screen).tipoEvento(tipoEvento).conteudo(conteudo).shortname(shortname).status(status);
      if (tipoConteudo) evento.tipoConteudo(tipoConteudo);
      if (itemTela) evento.itemTela(itemTela);
      return evento.retorno(retorno);
    });

  /** Records once that the screen was opened. */
  function useLogOpening(data?: EventData) {
    const logOpening = useEffectEvent(() => void logEvent('ACESSO A TELA', data));
    useEffect(() => logOpening(), []);
  }

  return {logEvent, useLogOpening};
}
