import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';

/** The subject's page reads `dsCaminhoTemplate` only from the record itself. */
export const prepararDisciplina = <D extends Partial<Disciplina>>(disciplina: D, porCima: object = {}) => ({
  ...disciplina,
  ...porCima,
  dsCaminhoTemplate: disciplina.dsCaminhoTemplate ?? disciplina.idDisciplinaTemplate?.dsCaminhoTemplate,
});
