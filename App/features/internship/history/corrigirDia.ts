import dayjs from 'dayjs';

import type {EnvioFrequenciaEstagio, FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {removerApenasAlgunsEmotions} from '../../../core/texts/emoji';
import {isFinalizada} from '../attendance/registroDePresenca';
import {contratoDoEstagio} from '../contratoDoEstagio';

/** What the student types. */
export interface Correcao {
  horaInicio: string;
  horaFim: string;
  dsAtividades: string;
  token: string;
}

/** What the form begins with. `digitadas` are notes that the phone still keeps of the day. */
export const correcaoDe = ({hrInicio, hrFim, dsAtividade}: FrequenciaEstagio, digitadas = ''): Correcao => ({
  horaInicio: String(hrInicio ?? ''),
  horaFim: String(hrFim ?? ''),
  dsAtividades: String(dsAtividade || removerApenasAlgunsEmotions(digitadas)),
  token: '',
});

/** Its end can still be sent, with the notes that the phone keeps for it. */
export const isEmCurso = (dia: FrequenciaEstagio): boolean =>
  !isFinalizada(dia) && Boolean(dia.dtFrequencia?.startsWith(dayjs().format('DD/MM/YYYY')));

/** The day as it was, where it took place too, with what the student has changed. */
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

/** Only of two possible times; whatever else was typed is for the back end to refuse. */
export const terminaAntesDeComecar = ({horaInicio, horaFim}: Correcao): boolean =>
  HORA.test(horaInicio) && HORA.test(horaFim) && horaFim < horaInicio;
