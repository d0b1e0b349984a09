import type {EstagioAluno} from '../../api/main/ambiente/estagioTypes';

/** A mandatory internship belongs to a subject, a paid one to none. One with half a subject is neither. */
export const separarEstagios = (estagios: readonly EstagioAluno[]) => ({
  obrigatorios: estagios.filter(({cdDisciplina, idDisciplina}) => cdDisciplina && idDisciplina),
  remunerados: estagios.filter(({cdDisciplina, idDisciplina}) => !cdDisciplina && !idDisciplina),
});
