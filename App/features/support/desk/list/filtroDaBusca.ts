import type {AssuntoSae, FiltroSolicitacaoSae, StatusSae} from '../../../../api/ava/saeTypes';
import {parseWallClock} from '../../../../core/dates/saoPaulo';

/** The search form, as it is filled in. */
export interface CamposDaBusca {
  idSolicitacao?: string;
  status?: StatusSae;
  assunto?: AssuntoSae;
  /** "dd/MM/yyyy", as the next. */
  de?: string;
  ate?: string;
}

/** An empty day is none; any other has to be complete and in the calendar. */
export const isDiaValido = (digitado = ''): boolean =>
  !digitado || !Number.isNaN(parseWallClock(digitado, 'DD/MM/YYYY'));

const COMPLETO = 'dd/MM/yyyy'.length;

/** While it is being typed nobody is told that it is wrong, until he has searched with it. */
export const isDiaRecusado = (digitado = '', buscado?: string): boolean =>
  !isDiaValido(digitado) && (digitado.length === COMPLETO || digitado === buscado);

/** The service desk compares calendar days, written like moments in UTC. */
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
