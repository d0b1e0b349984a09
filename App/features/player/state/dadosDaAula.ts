import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {StatusTransmissaoAula} from '../public/StatusTransmissaoAula';

type Dados = DadosAulaPlayer | undefined;

/** The class in links, marks and watched positions. */
export const idPrincipal = ({cdTipo, aula}: DadosAulaPlayer): Codigo | undefined =>
  (cdTipo === 'CONCEITUAL' ? aula.id : aula.aula) ?? undefined;

/** Two records of one class: it was picked again. */
export const flMesmaAula = (a: Dados, b: Dados): boolean =>
  a !== undefined &&
  b !== undefined &&
  a.cdTipo === b.cdTipo &&
  (a === b || mesmoCodigo(idPrincipal(a), idPrincipal(b)));

/** Of a transmission. A conceptual class has none, which isn't the same as an empty one. */
export function statusDa(data: Dados): number | null | undefined {
  if (data?.cdTipo !== 'SOB_DEMANDA' || !data.aula.status) return undefined;
  const {valor} = data.aula.status;
  // Some lists send it as a text.
  return valor === null || valor === undefined ? null : Number(valor);
}

export const flAoVivo = (data: Dados): boolean =>
  statusDa(data) === StatusTransmissaoAula.TRANSMITINDO_AOVIVO;
