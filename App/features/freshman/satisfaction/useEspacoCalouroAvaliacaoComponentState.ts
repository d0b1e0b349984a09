/*
 * Runs the rating sheet: it loads the options, works out the step to show, and sends the rating
 * and then the comment. The state comes from the loaded record until the student does something
 * here; from then on daqui wins. A rating that fails clears daqui again, so that the loaded record
 * decides, with falha added if the step is still 'NOTA'. Both requests go through one useSend,
 * whose flag also feeds useHoldScreen.
 */
import {useState} from 'react';

import type {InteracoesEspacoCalouro} from '@/api/main/ensino/espacoCalouro';
import {mainApi} from '@/api/main/MainApi';
import {pause} from '@/core/basics/pause';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {type Load, useLoad} from '@/core/hooks/useLoad';
import {useSend} from '@/core/hooks/useSend';
import type {ApiResponse, FailedResponse} from '@/core/http/types';
import {espacoCalouroLog} from '../space/espacoCalouroLog';
import {dataHoraCliente} from './dataHoraCliente';
import {type EstadoDaAvaliacao, etapaAposNota, etapaDaAvaliacao} from './etapaDaAvaliacao';
import {opcoesComEmoji} from './opcoes';

/** In milliseconds, so that the student sees that the rating is being sent. */
const ESPERA_MINIMA = 600;

/**
 * Waits for the answer and the pause together: an answer after 200 ms is handed on after 600, one
 * after 900 without further delay.
 */
async function comTempoMinimo<T>(pedido: Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
  const [resposta] = await Promise.all([pedido, pause(ESPERA_MINIMA)]);
  return resposta;
}

const TITULO = 'Avalie sua experiência';

const mensagemErro = ({data}: FailedResponse): string =>
  (data as {mensagem?: string} | undefined)?.mensagem ||
  'Não foi possível enviar sua avaliação. Tente novamente.';

export function useEspacoCalouroAvaliacaoComponentState(interacoes: Load<InteracoesEspacoCalouro>) {
  const api = mainApi();
  const {data: opcoes} = useLoad(api.buscarOpcoesSatisfacaoEspacoCalouro);
  // What the student has just done here, which is newer than the rating loaded from the server.
  const [daqui, setDaqui] = useState<EstadoDaAvaliacao>();
  const [falha, setFalha] = useState<Pick<EstadoDaAvaliacao, 'nota' | 'erro'>>();
  const guardado = etapaDaAvaliacao(interacoes.data?.satisfacao);
  // The failure is merged in just for 'NOTA'. Once the record shows a saved rating, an old error
  // must not appear beside it.
  const estado = daqui ?? (guardado.etapa === 'NOTA' ? {...guardado, ...falha} : guardado);
  const {send, flEnviando} = useSend((salvar: () => Promise<void>) => salvar());
  const tellIfAway = useHoldScreen(flEnviando);

  /** The rating may have been saved although its answer got lost. The server would refuse a second one. */
  const lerDeNovo = async () => (await interacoes.fetch())?.satisfacao;

  const salvarNota = async (valor: number) => {
    setDaqui({...estado, etapa: 'LOADING', nota: valor, mensagem: undefined, erro: undefined});
    espacoCalouroLog.fimAvaliacao(valor);
    const resposta = await comTempoMinimo(
      api.salvarSatisfacaoEspacoCalouro({valor, origem: 'APP', dhCliente: dataHoraCliente()}),
    );
    if (resposta.ok) return setDaqui(etapaAposNota(resposta.data));
    const salva = await lerDeNovo();
    if (!salva) tellIfAway(TITULO, mensagemErro(resposta));
    setFalha({nota: valor, erro: mensagemErro(resposta)});
    // Comes after the new read, so the sheet stays at 'LOADING' until then instead of flashing the
    // old step.
    setDaqui(undefined);
  };

  const salvarComentario = async () => {
    const {registro, comentario} = estado;
    // Holds the text as it was when sent, so that a failure can put it back into the field.
    const enviado = {...estado, mensagem: undefined, erro: undefined};
    setDaqui({...enviado, etapa: 'LOADING'});
    espacoCalouroLog.comentouAvaliacao(registro?.id ?? '');
    const resposta = await comTempoMinimo(
      api.salvarComentarioSatisfacaoEspacoCalouro(registro?.id ?? '', {observacao: comentario}),
    );
    // An answer that is ok but has no data keeps the old record. After a failure, finding the same
    // text on the server counts as sent.
    const salvo = resposta.ok ? (resposta.data ?? registro) : await lerDeNovo();
    if (resposta.ok || salvo?.observacao === comentario)
      return setDaqui({...enviado, etapa: 'SUCESSO', registro: salvo});
    tellIfAway(TITULO, mensagemErro(resposta));
    setDaqui({...enviado, etapa: 'COMENTARIO', erro: mensagemErro(resposta)});
  };

  return {
    ...estado,
    opcoes: opcoesComEmoji(opcoes),
    setComentario: (comentario: string) => setDaqui({...estado, comentario}),
    onNotaPress: (valor: number) => void send(() => salvarNota(valor)),
    onEnviar: () => {
      // Without a record or with an empty comment nothing is sent, and the sheet goes straight to
      // its last step.
      if (estado.registro && estado.comentario) void send(salvarComentario);
      else setDaqui({...estado, etapa: 'SUCESSO', erro: undefined});
    },
  };
}

export type EstadoDoFormulario = ReturnType<typeof useEspacoCalouroAvaliacaoComponentState>;
