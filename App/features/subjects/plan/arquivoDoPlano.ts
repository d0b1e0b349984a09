import type {PlanoEnsinoArquivo} from '@/api/main/ensino/aulasTypes';

/**
 * The file extension of the plan: the text after the last "." of its stored name. Without a "." it is the whole name.
 */
export const tipoDoPlano = ({nomeArquivoHash}: Pick<PlanoEnsinoArquivo, 'nomeArquivoHash'>): string =>
  nomeArquivoHash?.split('.').pop() ?? '';

/**
 * The file name for a downloaded plan. It contains the subject, because the plans of all subjects lie in one folder.
 */
export const nomeDoPlano = (plano: PlanoEnsinoArquivo, cdShortname: string): string =>
  `plano_de_ensino-${cdShortname}-${plano.ano ?? ''}-${plano.semestre ?? ''}.${tipoDoPlano(plano) || 'pdf'}`;
