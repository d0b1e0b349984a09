import type {PlanoEnsinoArquivo} from '@/api/main/ensino/aulasTypes';

export const tipoDoPlano = ({nomeArquivoHash}: Pick<PlanoEnsinoArquivo, 'nomeArquivoHash'>): string =>
  nomeArquivoHash?.split('.').pop() ?? '';

/** Contains the subject, because the plans of all subjects lie in one folder. */
export const nomeDoPlano = (plano: PlanoEnsinoArquivo, cdShortname: string): string =>
  `plano_de_ensino-${cdShortname}-${plano.ano ?? ''}-${plano.semestre ?? ''}.${tipoDoPlano(plano) || 'pdf'}`;
