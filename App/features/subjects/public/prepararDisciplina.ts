import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';

/**
 * Prepares the record of a subject for `DisciplinaScreen`, which expects the path of the page's layout
 * (`dsCaminhoTemplate`) directly in the record. All fields of `porCima` except this path replace those of the record.
 */
export const prepararDisciplina = <D extends Partial<Disciplina>>(disciplina: D, porCima: object = {}) => ({
  ...disciplina,
  ...porCima,
  dsCaminhoTemplate: disciplina.dsCaminhoTemplate ?? disciplina.idDisciplinaTemplate?.dsCaminhoTemplate,
});
