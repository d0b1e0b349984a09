import {useRef, useState} from 'react';

import {useWhenOnTop} from '../../../../core/hooks/useWhenOnTop';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useHoldBack} from '../../../../core/hooks/useHoldBack';
import {useSend} from '../../../../core/hooks/useSend';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {replace} from '../../../../core/navigation/navigate';
import {lerParametros} from '../../../../shared/access/lerParametros';
import {useAnexo} from '../useAnexo';
import {type Escolhas, escolher, montarNovaConversa, SEM_TEXTOS, type TextosDaConversa} from './novaConversa';
import {useInicioDeConversa} from './useInicioDeConversa';

const {registrar} = eventosDaTela('MensageriaScreen');

/** What the form has to tell; each of its two screens has words of its own for it. */
export type AvisoNovaConversa = 'semMensagem' | 'falhaAoIniciar' | 'falhaNoUpload';

export function useNovaConversaState(avisar: (aviso: AvisoNovaConversa) => void) {
  const {data: parametros} = useLoad(lerParametros);
  const avisarNaTela = useWhenOnTop(avisar);
  const {anexoDaMensagem, campoAnexo, flEnviandoAnexo} = useAnexo(() => avisarNaTela('falhaNoUpload'));
  const [escolhas, setEscolhas] = useState<Escolhas>({});
  const [nrEscolhas, setNrEscolhas] = useState(0);
  const textos = useRef(SEM_TEXTOS);

  const {send, flEnviando} = useSend(useInicioDeConversa());
  // Whoever leaves would never hear that the conversation didn't start.
  useHoldBack(() => flEnviando);
  const mostrarLista = useWhenOnTop(() => replace('MensageriaListagemScreen'));

  async function onIniciarConversaPress() {
    const {mediador, categoria} = escolhas;
    if (!mediador || !categoria) return;
    if (!textos.current.mensagem) {
      avisar('semMensagem');
      return;
    }
    const flIniciada = await send(montarNovaConversa(mediador, categoria, textos.current, anexoDaMensagem));
    if (flIniciada === undefined) return;
    if (!flIniciada) {
      avisarNaTela('falhaAoIniciar');
      return;
    }
    void registrar('NOVA CONVERSA', {itemTela: 'INICIOU CONVERSA'});
    mostrarLista();
  }

  return {
    parametros,
    escolhas,
    /** Tells one set of typed fields from the next: each choice empties them. */
    nrEscolhas,
    campoAnexo,
    flEnviandoAnexo,
    flEnviando,
    onEscolha:
      <Campo extends keyof Escolhas>(campo: Campo) =>
      (valor?: Escolhas[Campo]) => {
        setEscolhas(antes => escolher(antes, campo, valor));
        setNrEscolhas(quantidade => quantidade + 1);
        textos.current = SEM_TEXTOS;
      },
    onTextoChange: (campo: keyof TextosDaConversa) => (texto: string) => {
      textos.current = {...textos.current, [campo]: texto};
    },
    onIniciarConversaPress,
  };
}
