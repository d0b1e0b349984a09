import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';

/**
 * The record that "DisciplinaScreen" gets, whoever opens it: its template path lies at the top. The fields of `porCima`
 * win over the record's own, but for that path.
 */
export const prepararDisciplina = <D extends Partial<Disciplina>>(disciplina: D, porCima: object = {}) => ({
  ...disciplina,
  ...porCima,
  dsCaminhoTemplate: disciplina.dsCaminhoTemplate ?? disciplina.idDisciplinaTemplate?.dsCaminhoTemplate,
});
