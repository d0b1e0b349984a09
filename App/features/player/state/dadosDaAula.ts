import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {StatusTransmissaoAula} from '../public/StatusTransmissaoAula';

type Dados = DadosAulaPlayer | undefined;

/** The id of the class in requests for its links, for the student's like and for the last position watched. */
export const idPrincipal = ({cdTipo, aula}: DadosAulaPlayer): Codigo | undefined =>
  (cdTipo === 'CONCEITUAL' ? aula.id : aula.aula) ?? undefined;

/**
 * Tells whether two records are about the same class. They can be different objects if the student has picked the
 * class again.
 */
export const flMesmaAula = (a: Dados, b: Dados): boolean =>
  a !== undefined &&
  b !== undefined &&
  a.cdTipo === b.cdTipo &&
  (a === b || isSameId(idPrincipal(a), idPrincipal(b)));

/**
 * Tells whether a live class is waiting, being transmitted or over. Undefined for a class that is only a recorded
 * video. Null if the class has an empty status: the player then shows a message instead of a video.
 */
export function statusDa(data: Dados): number | null | undefined {
  if (data?.cdTipo !== 'SOB_DEMANDA' || !data.aula.status) return undefined;
  const {valor} = data.aula.status;
  // Some class lists give the status as text.
  return valor === null || valor === undefined ? null : Number(valor);
}

export const flAoVivo = (data: Dados): boolean =>
  statusDa(data) === StatusTransmissaoAula.TRANSMITINDO_AOVIVO;
