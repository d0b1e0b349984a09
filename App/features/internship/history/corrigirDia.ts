import dayjs from 'dayjs';

import type {EnvioFrequenciaEstagio, FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {isFinalizada} from '../attendance/registroDePresenca';
import {contratoDoEstagio} from '../contratoDoEstagio';

export interface Correcao {
  horaInicio: string;
  horaFim: string;
  dsAtividades: string;
  token: string;
}

/** `digitadas` is a description of the day's activities that hasn't been sent yet. */
export const correcaoDe = ({hrInicio, hrFim, dsAtividade}: FrequenciaEstagio, digitadas = ''): Correcao => ({
  horaInicio: String(hrInicio ?? ''),
  horaFim: String(hrFim ?? ''),
  dsAtividades: String(dsAtividade || removerApenasAlgunsEmotions(digitadas)),
  token: '',
});

/** The description typed for such a day must be kept, because it is sent when the student clocks out. */
export const isEmCurso = (dia: FrequenciaEstagio): boolean =>
  !isFinalizada(dia) && Boolean(dia.dtFrequencia?.startsWith(dayjs().format('DD/MM/YYYY')));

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

/** Only valid times are compared, because the server refuses invalid ones. */
export const terminaAntesDeComecar = ({horaInicio, horaFim}: Correcao): boolean =>
  HORA.test(horaInicio) && HORA.test(horaFim) && horaFim < horaInicio;
