import type {CertificadoAtivCompl} from '@/api/ava/servicosTypes';
import type {CertificadoPsicometrico} from '@/api/main/lyceum/notasTypes';
import {isSameId} from '@/core/texts/isSameId';

export type Certificado = CertificadoAtivCompl;

/**
 * Joins two lists of certificates into one. A certificate that is in both lists appears once, with the data from
 * `psicometricos`. The certificates from `psicometricos` stand at the end.
 */
export function juntarCertificados(
  atividades: readonly CertificadoAtivCompl[] = [],
  psicometricos: readonly CertificadoPsicometrico[] = [],
) {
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
  return {
    comuns: todos.filter(({dsGrupoSimulado}) => !dsGrupoSimulado),
    competencias: todos.filter(({dsGrupoSimulado}) => dsGrupoSimulado),
  };
}
