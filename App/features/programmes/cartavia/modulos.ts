/*
 * Reads modules out of loosely typed answers and compares them in time. Periods and entry dates
 * both pass through lerModulo, so that a Modulo read here has positive numbers.
 */
import type {PeriodoCartavia} from '@/api/main/ambiente/cursoTypes';
import type {DadosGeraisECadastrais} from '@/api/main/lyceum/cadastroTypes';

/** Each year has four modules, which `semestre` numbers from 51 to 54. */
export interface Modulo {
  ano: number;
  semestre: number;
}

export interface PeriodoOfertado extends Modulo {
  flVigente: boolean;
  dtInicio: PeriodoCartavia['dtInicio'];
  dtFim: PeriodoCartavia['dtFim'];
}

/**
 * 2024 and 51 give 202451; with two-digit semesters, a later module has the higher number.
 */
export const numeroDoModulo = ({ano, semestre}: Modulo): number => ano * 100 + semestre;

/**
 * Missing values become NaN or 0, fail the test and give undefined.
 */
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

export const lerIngresso = (
  cadastro: Pick<DadosGeraisECadastrais, 'anoIngresso' | 'semIngresso'> | undefined,
): Modulo | undefined => lerModulo(cadastro?.anoIngresso, cadastro?.semIngresso);

/** New students may choose from their third module on. */
export function primeiroModulo({ano, semestre}: Modulo): Modulo | undefined {
  if (semestre === 51 || semestre === 52) return {ano, semestre: semestre + 2};
  // Two modules on from 53 of 2024 is 51 of 2025, hence the step back by 2.
  if (semestre === 53 || semestre === 54) return {ano: ano + 1, semestre: semestre - 2};
  return undefined;
}

export function isCedoDemais(ingresso: Modulo | undefined, ofertado: Modulo | undefined): boolean {
  const primeiro = ingresso && primeiroModulo(ingresso);
  // If either module is unknown, it isn't too early.
  return Boolean(primeiro && ofertado && numeroDoModulo(primeiro) > numeroDoModulo(ofertado));
}
