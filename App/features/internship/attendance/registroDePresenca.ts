/*
 * Builds the bodies that clock a student in and out, without sending them or keeping state. Both
 * bodies share the contract fields and the token from `doEstagio`. The start adds the position and
 * its distance to the workplace, while the end refers to the existing record by its id.
 */
import type {EnvioFrequenciaEstagio, FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {Position} from '@/core/platform/phone/position';
import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {isNotNullOrEmpty, toNullableBoolean} from '@/core/texts/values';
import {contratoDoEstagio, isEstagioObrigatorio} from '../contratoDoEstagio';
import {distanciaEmMetros} from '../distanciaEmMetros';

/** Empty texts if the position is unknown. */
export interface Coordenadas {
  lat: number | '';
  lon: number | '';
}

export const coordenadasDe = (lugar?: Position): Coordenadas => ({
  lat: lugar?.latitude || '',
  lon: lugar?.longitude || '',
});

export type TipoEndereco = 'ENDERECO_PADRAO' | 'OUTRO_LUGAR';

/** In metres. The university has fixed this number for an unknown distance. */
const SEM_DISTANCIA = 501;

/**
 * A day without a record, or with an unknown flag, counts as not finished.
 */
export const isFinalizada = (frequencia?: FrequenciaEstagio) =>
  toNullableBoolean(frequencia?.finalizado) === true;

/**
 * A paid internship sends null as its token, whatever was passed in.
 */
const doEstagio = (estagio: EstagioAluno, token: string) => ({
  ...contratoDoEstagio(estagio),
  token: isEstagioObrigatorio(estagio) ? token : null,
});

/**
 * The check for empty values has to come first: `distanciaEmMetros` reads '' as 0 degrees and
 * would return a plausible but false distance. A text such as '-23,42' passes that check but gives
 * NaN, which the last line turns into 501.
 */
export function distanciaDoEstagio({lat, lon}: Coordenadas, {nrLatitude, nrLongitude}: EstagioAluno): number {
  if (![lat, lon, nrLatitude, nrLongitude].every(isNotNullOrEmpty)) return SEM_DISTANCIA;
  const metros = distanciaEmMetros({lat, lon}, {latitude: nrLatitude, longitude: nrLongitude});
  return Number.isFinite(metros) ? metros : SEM_DISTANCIA;
}

interface Inicio {
  estagio: EstagioAluno;
  coordenadas: Coordenadas;
  tipoEndereco: TipoEndereco;
  token: string;
  /** "HH:mm" */
  hrInicio: string;
}

/**
 * For a paid internship the spread of `false` adds nothing, so `idTipoEstagio` is absent rather
 * than null.
 */
export const registroDeInicio = ({
  estagio,
  coordenadas,
  tipoEndereco,
  token,
  hrInicio,
}: Inicio): EnvioFrequenciaEstagio => ({
  ...doEstagio(estagio, token),
  ...(isEstagioObrigatorio(estagio) && {idTipoEstagio: estagio.idTipoEstagio ?? null}),
  idEstagioFrequenciaAluno: null,
  tpLocalizacao: tipoEndereco,
  distanciaMetros: distanciaDoEstagio(coordenadas, estagio),
  dsLatitude: coordenadas.lat,
  dsLongitude: coordenadas.lon,
  hrInicio,
  hrFim: null,
  horarioAlteradoPeloAluno: false,
  dsAtividadesRealizadas: null,
});

interface Fim {
  estagio: EstagioAluno;
  frequencia: FrequenciaEstagio;
  token: string;
  /** Undefined if the student has typed nothing. */
  dsAtividades?: string;
  /** "HH:mm" */
  hrFim: string;
}

/**
 * Undefined activities are left out of the body, whereas '' is sent, so a text that the student
 * has erased differs from one never typed.
 */
export const registroDoFim = ({
  estagio,
  frequencia,
  token,
  dsAtividades,
  hrFim,
}: Fim): EnvioFrequenciaEstagio => ({
  ...doEstagio(estagio, token),
  idEstagioFrequenciaAluno: frequencia.idEstagioFrequenciaAluno,
  hrFim,
  ...(dsAtividades !== undefined && {dsAtividadesRealizadas: removerApenasAlgunsEmotions(dsAtividades)}),
});
