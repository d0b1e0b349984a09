import type {CandidatoCaptacao, InscricaoCaptacao} from '@/api/gateway/candidatoTypes';

const CAMPOS = ['cdToken', 'cdConcurso', 'cdCandidato'] as const;

/**
 * Finds this application among all applications of the same person. The codes are compared as text, because one back
 * end sends them as numbers and another as text.
 */
export const acharInscricao = (inscricoes: InscricaoCaptacao[], candidato: CandidatoCaptacao) =>
  inscricoes.find(inscricao => CAMPOS.every(campo => `${inscricao[campo]}` === `${candidato[campo]}`));

/** The CPF with digits only. If the server has sent it as a number, its leading zeros are added again. */
export const cpfDe = ({cdCpf}: Pick<CandidatoCaptacao, 'cdCpf'>): string =>
  cdCpf ? `${cdCpf}`.replace(/[.-]/g, '').padStart(11, '0') : '';

/**
 * Converts the server's date to "dd/MM/yyyy", or to an empty text if there is none. It doesn't use `Date`, which
 * could shift the date by a day in some time zones.
 */
export const diaDaData = (data: string | null | undefined): string => {
  const [, ano, mes, dia] = /^(\d{4})-(\d\d)-(\d\d)/.exec(data ?? '') ?? [];
  return ano ? `${dia}/${mes}/${ano}` : '';
};
