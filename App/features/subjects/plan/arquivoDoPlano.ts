import type {PlanoEnsinoArquivo} from '../../../api/main/ensino/aulasTypes';

/** What follows the last "." of the stored name, or the whole name without one. */
export const tipoDoPlano = ({nomeArquivoHash}: Pick<PlanoEnsinoArquivo, 'nomeArquivoHash'>): string =>
  nomeArquivoHash?.split('.').pop() ?? '';

/** The name under which a downloaded plan is kept, beside those of the other subjects. */
export const nomeDoPlano = (plano: PlanoEnsinoArquivo, cdShortname: string): string =>
  `plano_de_ensino-${cdShortname}-${plano.ano ?? ''}-${plano.semestre ?? ''}.${tipoDoPlano(plano) || 'pdf'}`;
