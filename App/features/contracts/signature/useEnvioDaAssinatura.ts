import {useRef} from 'react';

import {useAvaApi} from '../../../api/ava/AvaApi';
import {useMainApi} from '../../../api/main/MainApi';
import {lookTwice} from '../../../core/http/lookTwice';
import type {ApiResponse} from '../../../core/http/types';
import {isRecusada} from '../isRecusada';
import {situacaoDoContrato} from '../public/situacaoDoContrato';
import type {Contrato} from './lerContrato';
import {montarAssinatura, type Signatario} from './montarAssinatura';
import type {Preparo as PreparoCompleto} from './prepararAssinatura';

type Preparo = Omit<PreparoCompleto, 'signatario'>;

/** The service names the signed file. */
const isAssinado = ({ok, data}: ApiResponse) => ok && typeof data === 'string' && data.endsWith('.pdf');

/**
 * Sends the signature and tells whether the server has it. One whose answer got lost is looked up, also before a second
 * try, so that nobody signs twice.
 */
export function useEnvioDaAssinatura() {
  const api = useMainApi();
  const ava = useAvaApi();
  const flPerdida = useRef(false);

  async function chegou({situacao, flMenor}: Preparo) {
    if (situacao !== 'assinar' && situacao !== 'vencido') return false;
    const agora = await situacaoDoContrato(api);
    return agora === 'assinado' || (flMenor && agora === 'aguardando');
  }

  return async (preparo: Preparo, signatario: Signatario, contrato: Contrato | undefined) => {
    if (flPerdida.current && (await chegou(preparo))) return true;
    const enviar = contrato && 'base64' in contrato ? ava.postContratoBryNew : ava.postContratoBry;
    const resposta = await enviar(montarAssinatura(signatario, preparo.flMenor));
    flPerdida.current = !isAssinado(resposta) && !isRecusada(resposta);
    return flPerdida.current ? lookTwice(() => chegou(preparo)) : isAssinado(resposta);
  };
}
