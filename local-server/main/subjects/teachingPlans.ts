/*
 * Serves the teaching plans, which only CALC1_51_2026 has; other subjects get an empty list. One
 * plan names a file, the other a page address built from the call's origin.
 */
import type {Answers} from '../../call.ts';

export default {
  getPlanoEnsino: ({params, origin}) =>
    params.cdShortname === 'CALC1_51_2026'
      ? [
          {
            idPlano: 61,
            descricao: 'Plano de Cálculo I',
            ano: 2026,
            semestre: 1,
            nomeArquivoHash: 'plano-calc1.pdf',
          },
          {
            idPlano: 62,
            descricao: 'Plano na página do curso',
            ano: 2025,
            semestre: 2,
            dsUrl: `${origin}/site/plano`,
          },
        ]
      : [],
} satisfies Answers<'MainApi'>;
