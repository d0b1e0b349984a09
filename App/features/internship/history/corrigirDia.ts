import dayjs from 'dayjs';

import type {EnvioFrequenciaEstagio, FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {isFinalizada} from '../attendance/registroDePresenca';
import {contratoDoEstagio} from '../contratoDoEstagio';

/** What the student types to correct a day. */
export interface Correcao {
  horaInicio: string;
  horaFim: string;
  dsAtividades: string;
  token: string;
}

/**
 * The initial values of the form. `digitadas` is a description of the day's activities that the phone has kept
 * because it hasn't been sent yet.
 */
export const correcaoDe = ({hrInicio, hrFim, dsAtividade}: FrequenciaEstagio, digitadas = ''): Correcao => ({
  horaInicio: String(hrInicio ?? ''),
  horaFim: String(hrFim ?? ''),
  dsAtividades: String(dsAtividade || removerApenasAlgunsEmotions(digitadas)),
  token: '',
});

/**
 * Whether this is today's shift and the student hasn't clocked out yet. In that case the phone must keep the
 * description of the day's activities, because it is sent when the student clocks out.
 */
export const isEmCurso = (dia: FrequenciaEstagio): boolean =>
  !isFinalizada(dia) && Boolean(dia.dtFrequencia?.startsWith(dayjs().format('DD/MM/YYYY')));

/** The request that corrects a day. It contains the day's record, including the place, with the student's changes. */
export const corpoDaCorrecao = (
  estagio: EstagioAluno,
  {cdToken: _, ...dia}: FrequenciaEstagio,
  {horaInicio, horaFim, dsAtividades, token}: Correcao,
): EnvioFrequenciaEstagio => ({
  ...dia,
  ...contratoDoEstagio(estagio),
  distanciaMetros: dia.distanciaMetros || null,
  dsLatitude: dia.lat || null,
  dsLongitude: dia.lon || null,
  tpLocalizacao: dia.tpLocalizacao || 'ENDERECO_PADRAO',
  horarioAlteradoPeloAluno: true,
  hrInicio: horaInicio || null,
  hrFim: horaFim || null,
  dsAtividadesRealizadas: dsAtividades || null,
  token: token || null,
});

const HORA = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Whether the shift would end before it begins. Only valid times are compared; the server refuses anything else. */
export const terminaAntesDeComecar = ({horaInicio, horaFim}: Correcao): boolean =>
  HORA.test(horaInicio) && HORA.test(horaFim) && horaFim < horaInicio;
