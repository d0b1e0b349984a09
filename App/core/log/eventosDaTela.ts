import {useEffect, useEffectEvent} from 'react';

import {registrarEvento} from './registrarEvento';

interface DadosEvento {
  tipoConteudo?: string;
  itemTela?: string;
  conteudo?: string | number | null;
  /** Of the subject concerned. */
  shortname?: string | null;
  /** A result or a message, usually the text of an error. */
  retorno?: string;
  /** 0: the action failed. */
  status?: number;
}

/** The usage events of one screen. Nobody needs to wait for them, and no failure comes out of them. */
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

  /** Tells once for each opening that the screen was opened. */
  function useAcessoTela(dados?: DadosEvento) {
    const registrarAcesso = useEffectEvent(() => void registrar('ACESSO A TELA', dados));
    useEffect(() => registrarAcesso(), []);
  }

  return {registrar, useAcessoTela};
}
