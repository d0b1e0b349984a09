import type {CandidatoCaptacao, InscricaoCaptacao} from '@/api/gateway/candidatoTypes';

const CAMPOS = ['cdToken', 'cdConcurso', 'cdCandidato'] as const;

/** One back end sends the codes as numbers, another as text. */
export const acharInscricao = (inscricoes: InscricaoCaptacao[], candidato: CandidatoCaptacao) =>
  inscricoes.find(inscricao => CAMPOS.every(campo => `${inscricao[campo]}` === `${candidato[campo]}`));

/** The server may send the CPF as a number, which has lost its leading zeros. */
export const cpfDe = ({cdCpf}: Pick<CandidatoCaptacao, 'cdCpf'>): string =>
  cdCpf ? `${cdCpf}`.replace(/[.-]/g, '').padStart(11, '0') : '';

/** `Date` could shift the date by a day in some time zones. */
export const diaDaData = (data: string | null | undefined): string => {
  const [, ano, mes, dia] = /^(\d{4})-(\d\d)-(\d\d)/.exec(data ?? '') ?? [];
  return ano ? `${dia}/${mes}/${ano}` : '';
};
