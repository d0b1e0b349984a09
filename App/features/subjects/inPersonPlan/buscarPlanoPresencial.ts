import type {DisciplinaDetalhada} from '../../../api/main/ambiente/disciplinasTypes';
import type {ChavePlanoEnsino} from '../../../api/main/lyceum/planoEnsinoTypes';
import {MainApi} from '../../../api/main/MainApi';
import {once} from '../../../api/once';
import {dataOf} from '../../../core/http/dataOf';
import {saysNone} from '../../../core/http/saysNone';
import type {ApiResponse} from '../../../core/http/types';
import {isPresencial} from '../../../core/profile/currentProfile';
import type {DisciplinaAberta} from '../public/DisciplinaContext';

const criarApi = once(() => MainApi.create());

/**
 * By what the plan's parts are asked for: the subject's own fields, with those of its course over them. A field that one
 * record leaves empty comes from the next.
 */
export function chaveDoPlano(disciplina: DisciplinaAberta, curso?: DisciplinaDetalhada): ChavePlanoEnsino {
  const registros: (ChavePlanoEnsino | null | undefined)[] = [
    curso?.idCurso,
    disciplina,
    disciplina.idCurso,
    curso,
  ];
  const valor = <Campo extends keyof ChavePlanoEnsino>(campo: Campo) =>
    registros.find(registro => registro?.[campo])?.[campo];
  return {
    cdCurso: valor('cdCurso'),
    cdDisciplina: valor('cdDisciplina'),
    ano: valor('ano'),
    semestre: valor('semestre'),
    cdTurma: valor('cdTurma'),
  };
}

/** The whole plan. Its parts are asked for one after the other; one that fails is missing and stops none. */
export async function buscarPlanoPresencial(disciplina: DisciplinaAberta) {
  const api = criarApi();
  let flIncompleto = false;
  async function dados<T>(resposta: Promise<ApiResponse<T>>): Promise<T | undefined> {
    const answer = await resposta;
    flIncompleto ||= !answer.ok && !saysNone(answer);
    return dataOf(answer);
  }

  const {cdShortname} = disciplina;
  // Students on campus have a course record; for the others the subject tells what it knows.
  const curso =
    isPresencial() && cdShortname ? await dados(api.getDisciplinasByShortname(cdShortname)) : undefined;
  const chave = chaveDoPlano(disciplina, curso);
  const plano = {
    curso: curso ?? disciplina,
    parteEspecifica: await dados(api.getPlanoEnsinoParteEspecifica(chave)),
    parteComum: await dados(api.getPlanoEnsinoParteComum(chave)),
    coordenacaoCurso: await dados(api.getPlanoEnsinoCoordenacaoCurso(chave)),
    diretorCurso: await dados(api.getPlanoEnsinoDiretorCurso(chave)),
    professorAtivo: await dados(api.getPlanoEnsinoProfessorAtivo(chave)),
    bibliografiaComum: await dados(api.getPlanoEnsinoBibliografiaComum(chave)),
    bibliografiaEspecifico: await dados(api.getPlanoEnsinoBibliografiaEspecifico(chave)),
    habilidadesCompetencias: await dados(api.getPlanoEnsinoHabilidades(chave)),
  };
  return {
    ...plano,
    /** Something may be missing that the plan has. */
    flIncompleto,
  };
}

export type PlanoPresencial = Awaited<ReturnType<typeof buscarPlanoPresencial>>;
