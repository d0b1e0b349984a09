import type {CandidatoCaptacao, InscricaoCaptacao} from '../../../../api/gateway/candidatoTypes';

const CAMPOS = ['cdToken', 'cdConcurso', 'cdCandidato'] as const;

/** This very application among all of the same person. One back end writes a code as a number, another as a text. */
export const acharInscricao = (inscricoes: InscricaoCaptacao[], candidato: CandidatoCaptacao) =>
  inscricoes.find(inscricao => CAMPOS.every(campo => `${inscricao[campo]}` === `${candidato[campo]}`));

/** The digits of the CPF. Written as a number it has lost its leading zeros. */
export const cpfDe = ({cdCpf}: Pick<CandidatoCaptacao, 'cdCpf'>): string =>
  cdCpf ? `${cdCpf}`.replace(/[.-]/g, '').padStart(11, '0') : '';

/** "dd/MM/yyyy" of a date without a time, which is the same day in every zone; nothing for no date. */
export const diaDaData = (data: string | null | undefined): string => {
  const [, ano, mes, dia] = /^(\d{4})-(\d\d)-(\d\d)/.exec(data ?? '') ?? [];
  return ano ? `${dia}/${mes}/${ano}` : '';
};
