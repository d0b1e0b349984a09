/*
 * Merges two certificate lists into one shape and splits the result by whether an entry has a
 * group name. Activities come first, without those whose id the psychometric list repeats, so the
 * psychometric copy wins.
 */
import type {CertificadoAtivCompl} from '@/api/ava/servicosTypes';
import type {CertificadoPsicometrico} from '@/api/main/lyceum/notasTypes';
import {isSameId} from '@/core/texts/isSameId';

export type Certificado = CertificadoAtivCompl;

export function juntarCertificados(
  atividades: readonly CertificadoAtivCompl[] = [],
  psicometricos: readonly CertificadoPsicometrico[] = [],
) {
  // With no psychometric entries `every` is true, so the activities all stay.
  const todos: Certificado[] = [
    ...atividades.filter(({idCertificado}) =>
      psicometricos.every(outro => !isSameId(outro.idCertificado, idCertificado)),
    ),
    ...psicometricos.map(({idCertificado, dsDescricao, dtInicio, dtFim, dsGrupoSimulado}) => ({
      idCertificado,
      descricao: dsDescricao,
      data_inicio: dtInicio,
      data_fim: dtFim,
      dsGrupoSimulado,
    })),
  ];
  // An empty group name counts as none and goes to `comuns`, so each entry lands in exactly one
  // list.
  return {
    comuns: todos.filter(({dsGrupoSimulado}) => !dsGrupoSimulado),
    competencias: todos.filter(({dsGrupoSimulado}) => dsGrupoSimulado),
  };
}
