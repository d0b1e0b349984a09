/*
 * Collects the teaching plan of a subject from eight requests, after an optional first one for the
 * course's details. chaveDoPlano merges the codes scattered over the records into the key that the
 * eight share. The helper dados unwraps each answer and records failures in flIncompleto, so a
 * failed answer costs only its own part.
 */
import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';
import type {ChavePlanoEnsino} from '@/api/main/lyceum/planoEnsinoTypes';
import {mainApi} from '@/api/main/MainApi';
import {dataOf} from '@/core/http/dataOf';
import {saysNone} from '@/core/http/saysNone';
import type {ApiResponse} from '@/core/http/types';
import {isPresencial} from '@/core/profile/currentProfile';
import type {DisciplinaAberta} from '../public/DisciplinaContext';

/** Any of the records may lack some of the codes. */
export function chaveDoPlano(disciplina: DisciplinaAberta, curso?: DisciplinaDetalhada): ChavePlanoEnsino {
  // The order is the precedence: for each field, the first record with a usable value wins.
  const registros: (ChavePlanoEnsino | null | undefined)[] = [
    curso?.idCurso,
    disciplina,
    disciplina.idCurso,
    curso,
  ];
  // Searches per field, not per record, so one key may mix several sources. Null, zero and empty
  // values are passed over; if no record has the field, the result is undefined.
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

export async function buscarPlanoPresencial(disciplina: DisciplinaAberta) {
  const api = mainApi();
  let flIncompleto = false;
  async function dados<T>(resposta: Promise<ApiResponse<T>>): Promise<T | undefined> {
    const answer = await resposta;
    // An answer that says there is nothing is no failure. Once true, the flag stays true whatever
    // the later answers bring.
    flIncompleto ||= !answer.ok && !saysNone(answer);
    return dataOf(answer);
  }

  const {cdShortname} = disciplina;
  // Must come before the key, which draws on curso. Outside an in-person profile, or without a
  // short name, the key rests on disciplina alone.
  const curso =
    isPresencial() && cdShortname ? await dados(api.getDisciplinasByShortname(cdShortname)) : undefined;
  const chave = chaveDoPlano(disciplina, curso);
  // These requests run one after the other, since each await holds up the next property.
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
  // flIncompleto is read here, after the last request has had its chance to set it.
  return {
    ...plano,
    flIncompleto,
  };
}

/**
 * Derived from the function, so a part added to the plan reaches the components' props without a
 * second declaration.
 */
export type PlanoPresencial = Awaited<ReturnType<typeof buscarPlanoPresencial>>;
