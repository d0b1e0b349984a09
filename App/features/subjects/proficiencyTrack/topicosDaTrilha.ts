/*
 * Picks the topics of a course to show and tells which are open.
 */
import type {
  TrilhaProficienciaCurso,
  TrilhaProficienciaCursoTopico,
} from '@/api/main/trilhaProficienciaTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';

export interface TopicoMostrado {
  topico: TrilhaProficienciaCursoTopico;
  flHabilitado: boolean;
}

export function topicosDaTrilha(curso: TrilhaProficienciaCurso): TopicoMostrado[] {
  const mostrados = recordsOf(curso.trilhaProficienciaCursoTopico).filter(
    ({flDelete, idTrilhaTopico}) => !flDelete && isRecord(idTrilhaTopico),
  );
  // The previous topic is looked up among the shown ones: in "F D C" the last follows the finished
  // first. A conditional topic in first place has no predecessor and opens only if finished
  // itself.
  return mostrados.map((topico, posicao) => ({
    topico,
    flHabilitado:
      !topico.flCondicional || topico.flFinalizado === true || mostrados[posicao - 1]?.flFinalizado === true,
  }));
}
