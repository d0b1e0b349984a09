import {useEffect, useEffectEvent} from 'react';

import {registrarEvento} from './registrarEvento';

interface DadosEvento {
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

/** Records usage events of one screen. `registrar` needs no `await`, and it never throws. */
export function eventosDaTela(tela: string) {
  const registrar = (
    tipoEvento: string,
    {tipoConteudo, itemTela, conteudo, shortname, retorno, status = 1}: DadosEvento = {},
  ): Promise<void> =>
    registrarEvento(evento => {
      evento.tela(tela).tipoEvento(tipoEvento).conteudo(conteudo).shortname(shortname).status(status);
      if (tipoConteudo) evento.tipoConteudo(tipoConteudo);
      if (itemTela) evento.itemTela(itemTela);
      return evento.retorno(retorno);
    });

  /** Records once that the screen was opened. */
  function useAcessoTela(dados?: DadosEvento) {
    const registrarAcesso = useEffectEvent(() => void registrar('ACESSO A TELA', dados));
    useEffect(() => registrarAcesso(), []);
  }

  return {registrar, useAcessoTela};
}
