import {useEffect, useEffectEvent} from 'react';

import {postEvent} from './postEvent';

interface EventData {
  tipoConteudo?: string;
  itemTela?: string;
  conteudo?: string | number | null;
  shortname?: string | null;
  /** Usually the text of an error. */
  retorno?: string;
  status?: number;
}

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

  function useLogOpening(data?: EventData) {
    const logOpening = useEffectEvent(() => void logEvent('ACESSO A TELA', data));
    useEffect(() => logOpening(), []);
  }

  return {logEvent, useLogOpening};
}
