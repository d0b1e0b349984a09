import type {PeriodoCartavia} from '@/api/main/ambiente/cursoTypes';
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';

/** A module of distance learning. Each year has four modules, which are numbered from 51 to 54 in `semestre`. */
export interface Modulo {
  ano: number;
  semestre: number;
}

/** The module for which students can choose their study material, either now or soon. */
export interface PeriodoOfertado extends Modulo {
  /** Whether students can choose now. */
  flVigente: boolean;
  dtInicio: PeriodoCartavia['dtInicio'];
  dtFim: PeriodoCartavia['dtFim'];
}

export const numeroDoModulo = ({ano, semestre}: Modulo): number => ano * 100 + semestre;

/** Reads the two numbers of a module. Servers may send them as texts. */
function lerModulo(ano: unknown, semestre: unknown): Modulo | undefined {
  const modulo = {ano: Number(ano), semestre: Number(semestre)};
  return modulo.ano > 0 && modulo.semestre > 0 ? modulo : undefined;
}

export function lerPeriodo(
  periodo: PeriodoCartavia | undefined,
  flVigente: boolean,
): PeriodoOfertado | undefined {
  const modulo = lerModulo(periodo?.nrAno, periodo?.nrSemestre);
  return modulo && {...modulo, flVigente, dtInicio: periodo?.dtInicio, dtFim: periodo?.dtFim};
}

/** The module in which the student entered the university. */
export const lerIngresso = (
  cadastro: Pick<DadosGeraisECadastrais, 'anoIngresso' | 'semIngresso'> | undefined,
): Modulo | undefined => lerModulo(cadastro?.anoIngresso, cadastro?.semIngresso);

/**
 * The first module for which a new student may choose the study material. It is the second one after the module of
 * entry.
 */
export function primeiroModulo({ano, semestre}: Modulo): Modulo | undefined {
  if (semestre === 51 || semestre === 52) return {ano, semestre: semestre + 2};
  if (semestre === 53 || semestre === 54) return {ano: ano + 1, semestre: semestre - 2};
  return undefined;
}

/**
 * Whether the student can't choose the study material of the module `ofertado` yet, because they have entered the
 * university too recently.
 */
export function isCedoDemais(ingresso: Modulo | undefined, ofertado: Modulo | undefined): boolean {
  const primeiro = ingresso && primeiroModulo(ingresso);
  return Boolean(primeiro && ofertado && numeroDoModulo(primeiro) > numeroDoModulo(ofertado));
}
