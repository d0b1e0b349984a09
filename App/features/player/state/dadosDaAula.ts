import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {StatusTransmissaoAula} from '../public/StatusTransmissaoAula';

type Dados = DadosAulaPlayer | undefined;

/** Requests name an on-demand class by `aula`, not by `id`. */
export const idPrincipal = ({cdTipo, aula}: DadosAulaPlayer): Codigo | undefined =>
  (cdTipo === 'CONCEITUAL' ? aula.id : aula.aula) ?? undefined;

export const flMesmaAula = (a: Dados, b: Dados): boolean =>
  a !== undefined &&
  b !== undefined &&
  a.cdTipo === b.cdTipo &&
  (a === b || isSameId(idPrincipal(a), idPrincipal(b)));

/** Undefined without a status, as for classes that are only recorded videos. Null for an empty status. */
export function statusDa(data: Dados): number | null | undefined {
  if (data?.cdTipo !== 'SOB_DEMANDA' || !data.aula.status) return undefined;
  const {valor} = data.aula.status;
  // Some class lists give the status as text.
  return valor === null || valor === undefined ? null : Number(valor);
}

export const flAoVivo = (data: Dados): boolean =>
  statusDa(data) === StatusTransmissaoAula.TRANSMITINDO_AOVIVO;
