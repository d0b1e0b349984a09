import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';

/**
 * Prepares the record of a subject for `DisciplinaScreen`, which expects the template path at the top level. The
 * fields of `porCima` are used instead of those of the record, except for the template path.
 */
export const prepararDisciplina = <D extends Partial<Disciplina>>(disciplina: D, porCima: object = {}) => ({
  ...disciplina,
  ...porCima,
  dsCaminhoTemplate: disciplina.dsCaminhoTemplate ?? disciplina.idDisciplinaTemplate?.dsCaminhoTemplate,
});
