/*
 * Turns the progress of a course, whose parts and fields may be missing, into plain numbers. Two
 * groups are copied with 0 for gaps; the extension figures are worked out from the hours in one
 * group and the required total in the other.
 */
import type {AndamentoCurso} from '@/api/main/lyceum/conclusaoTypes';

interface Grupo {
  percent?: number | null;
  cursadas?: number | null;
  total?: number | null;
}

const figuras = (grupo: Grupo | null | undefined) => ({
  percent: grupo?.percent ?? 0,
  cursadas: grupo?.cursadas ?? 0,
  total: grupo?.total ?? 0,
});

/** Activities are counted in hours. */
export function figurasDoAndamento({disciplinas, atv_complementares}: AndamentoCurso = {}) {
  const cursadas = disciplinas?.cursadasExtensao ?? 0;
  const total = atv_complementares?.totalExtensao ?? 0;
  // Also keeps a total of 0 from becoming a divisor. With 1 of 8 hours, 12.5 is rounded to 13 per
  // cent and 7 hours are left.
  const flIniciada = cursadas > 0 && total > 0;
  return {
    disciplinas: figuras(disciplinas),
    atividades: figuras(atv_complementares),
    extensao: {
      percent: flIniciada ? Math.round(Math.min((cursadas / total) * 100, 100)) : 0,
      cursadas,
      total,
      aCumprir: flIniciada ? Math.max(total - cursadas, 0) : total,
    },
  };
}
