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

/**
 * The shortest time, in milliseconds, for which the student sees that the rating is being sent, even if the answer
 * comes sooner.
 */
const ESPERA_MINIMA = 600;

async function comTempoMinimo<T>(pedido: Promise<ApiResponse<T>>): Promise<ApiResponse<T>> {
  const [resposta] = await Promise.all([pedido, pause(ESPERA_MINIMA)]);
  return resposta;
}

const TITULO = 'Avalie sua experiência';

const mensagemErro = ({data}: FailedResponse): string =>
  (data as {mensagem?: string} | undefined)?.mensagem ||
  'Não foi possível enviar sua avaliação. Tente novamente.';

/**
 * The student's rating of "Espaço Calouro", the app's page for new students. The student gives the rating on a bottom
 * sheet. If the sheet closes, the rating is kept, and the sheet opens again where the student left it.
 */
export function useEspacoCalouroAvaliacaoComponentState(interacoes: Load<InteracoesEspacoCalouro>) {
  const api = mainApi();
  const {data: opcoes} = useLoad(api.buscarOpcoesSatisfacaoEspacoCalouro);
  // The state of the rating since the student's first action in this sheet. It is used instead of the rating loaded
  // from the server, which is older.
  const [daqui, setDaqui] = useState<EstadoDaAvaliacao>();
  const [falha, setFalha] = useState<Pick<EstadoDaAvaliacao, 'nota' | 'erro'>>();
  const guardado = etapaDaAvaliacao(interacoes.data?.satisfacao);
  const estado = daqui ?? (guardado.etapa === 'NOTA' ? {...guardado, ...falha} : guardado);
  const {send, flEnviando} = useSend((salvar: () => Promise<void>) => salvar());
  const tellIfAway = useHoldScreen(flEnviando);

  /**
   * Loads the saved rating after a failed save. The rating may have been saved although its answer got lost, and the
   * server would refuse a second one.
   */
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
    setDaqui(undefined);
  };

  const salvarComentario = async () => {
    const {registro, comentario} = estado;
    const enviado = {...estado, mensagem: undefined, erro: undefined};
    setDaqui({...enviado, etapa: 'LOADING'});
    espacoCalouroLog.comentouAvaliacao(registro?.id ?? '');
    const resposta = await comTempoMinimo(
      api.salvarComentarioSatisfacaoEspacoCalouro(registro?.id ?? '', {observacao: comentario}),
    );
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
      if (estado.registro && estado.comentario) void send(salvarComentario);
      else setDaqui({...estado, etapa: 'SUCESSO', erro: undefined});
    },
  };
}

export type EstadoDoFormulario = ReturnType<typeof useEspacoCalouroAvaliacaoComponentState>;
