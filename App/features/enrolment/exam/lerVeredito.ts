import type {ResultadoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {isNotNullOrEmpty} from '@/core/texts/values';

/** Undefined without a verdict, because after false a new attempt is offered, which deletes the exam. */
export function lerVeredito({flAprovado}: ResultadoVestibular = {}): boolean | undefined {
  return isNotNullOrEmpty(flAprovado) ? Number(flAprovado) === 1 : undefined;
}
