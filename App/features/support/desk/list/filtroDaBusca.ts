import type {AssuntoSae, FiltroSolicitacaoSae, StatusSae} from '@/api/ava/saeTypes';
import {parseWallClock} from '@/core/dates/saoPaulo';

export interface CamposDaBusca {
  idSolicitacao?: string;
  status?: StatusSae;
  assunto?: AssuntoSae;
  de?: string;
  ate?: string;
}

export const isDiaValido = (digitado = ''): boolean =>
  !digitado || !Number.isNaN(parseWallClock(digitado, 'DD/MM/YYYY'));

const COMPLETO = 'dd/MM/yyyy'.length;

/** An incomplete day counts as wrong only once the student has searched with it, not while typing it. */
export const isDiaRecusado = (digitado = '', buscado?: string): boolean =>
  !isDiaValido(digitado) && (digitado.length === COMPLETO || digitado === buscado);

/** Despite the "Z" the day isn't converted to UTC, because the support desk reads only the calendar day. */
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
