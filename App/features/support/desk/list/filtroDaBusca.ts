import type {AssuntoSae, FiltroSolicitacaoSae, StatusSae} from '@/api/ava/saeTypes';
import {parseWallClock} from '@/core/dates/saoPaulo';

/** What the student has filled in in the search form. */
export interface CamposDaBusca {
  idSolicitacao?: string;
  status?: StatusSae;
  assunto?: AssuntoSae;
  /** The first and the last day of the search, as "dd/MM/yyyy". */
  de?: string;
  ate?: string;
}

/**
 * Tells whether the search can use a typed day. An empty field is valid, any other text must be a complete and
 * existing day.
 */
export const isDiaValido = (digitado = ''): boolean =>
  !digitado || !Number.isNaN(parseWallClock(digitado, 'DD/MM/YYYY'));

const COMPLETO = 'dd/MM/yyyy'.length;

/**
 * Tells whether the form marks a typed day as wrong. An incomplete day isn't marked while the student is still typing
 * it, but only after the student has tapped the search button.
 */
export const isDiaRecusado = (digitado = '', buscado?: string): boolean =>
  !isDiaValido(digitado) && (digitado.length === COMPLETO || digitado === buscado);

/**
 * Writes a day as the support desk expects it. The text has the form of a moment in UTC, but the support desk reads
 * only the calendar day in it. So the day isn't converted to UTC, which could change it.
 */
const limite = (digitado: string | undefined, hora: string) =>
  digitado ? `${digitado.split('/').reverse().join('-')}T${hora}.000Z` : null;

export const montarFiltro = (
  cdAluno: string,
  {idSolicitacao, status, assunto, de, ate}: CamposDaBusca,
): FiltroSolicitacaoSae => ({
  cdAluno,
  cdSolicitacao: idSolicitacao || null,
  idStatus: status?.idStatus ?? null,
  dataInicial: limite(de, '00:00:00'),
  dataFinal: limite(ate, '23:59:59'),
  assunto: assunto?.idAssunto ?? null,
});
