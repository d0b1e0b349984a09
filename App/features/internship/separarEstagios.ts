import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';

/** An internship with only one of the two subject codes is in neither list. */
export const separarEstagios = (estagios: readonly EstagioAluno[]) => ({
  obrigatorios: estagios.filter(({cdDisciplina, idDisciplina}) => cdDisciplina && idDisciplina),
  remunerados: estagios.filter(({cdDisciplina, idDisciplina}) => !cdDisciplina && !idDisciplina),
});
