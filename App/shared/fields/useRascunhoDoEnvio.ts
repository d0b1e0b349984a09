import {useLayoutEffect, useMemo, useRef} from 'react';

import {operations, useOperation} from '../../core/hooks/operations';
import {dialog} from '../../core/platform/dialog';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {nestaSessao} from '../../core/session/nestaSessao';
import {type Rascunho, rascunhoDe} from '../../core/session/rascunhoDe';
import type {TextoDigitado} from './useTextoDoCampo';

interface Guardado<Nova> extends TextoDigitado {
  /** It went out with this, and nobody has heard of its end. */
  nova?: Nova;
}

interface Envio<Nova> {
  /** What is sent, and to whom: each has a text of its own. */
  nome: string;
  id: string | number;
  /** What the student reads where it went out before, and has arrived after all. */
  chegou: (nova: Nova) => Promise<[dsTitulo: string, dsMensagem?: string] | undefined>;
}

/**
 * What is typed for something that is sent once. The phone keeps it until that has arrived, also where the student hears
 * of it late: whoever opens the form again meanwhile finds the field locked, then empty.
 */
export function useRascunhoDoEnvio<Nova>({nome, id, chegou}: Envio<Nova>) {
  const cdUsuario = useGlobalContextService().userDetail?.cdUsuario;
  const operacao = `${nome} ${id}`;
  const {isRunning, once} = useOperation(operacao);
  const latest = useRef(chegou);
  useLayoutEffect(() => {
    latest.current = chegou;
  });

  const rascunho = useMemo(() => {
    const guardado = rascunhoDe<Guardado<Nova>>(nome, cdUsuario, id);
    async function semOQueChegou(digitado: Guardado<Nova>, nova: Nova) {
      const aviso = await nestaSessao(latest.current(nova));
      if (!aviso) return digitado;
      guardado.esquecer();
      // He may have left the form by now, where the text was all that told of it.
      dialog.alert(...aviso);
      return null;
    }
    return {
      ...guardado,
      async ler() {
        await operations.ended(operacao);
        const digitado = await guardado.ler();
        const nova = digitado?.nova;
        return nova ? operations.inTurn(operacao, () => semOQueChegou(digitado, nova)) : digitado;
      },
    } satisfies Rascunho<Guardado<Nova>>;
  }, [nome, cdUsuario, id, operacao]);

  return {
    rascunho,
    flEnviando: isRunning,
    enviar: <Desfecho extends {fim: string}>(
      dsTexto: string,
      nova: Nova,
      envio: (nova: Nova) => Promise<Desfecho>,
    ): Promise<Desfecho | undefined> =>
      once(async () => {
        rascunho.gravar({dsTexto, nova});
        const desfecho = await envio(nova);
        if (desfecho.fim === 'enviado') rascunho.esquecer();
        return desfecho;
      }),
  };
}
