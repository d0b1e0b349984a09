import type {ResultadoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';
import {isNotNullOrEmpty} from '@/core/texts/values';

/** Whether the applicant has passed the exam; undefined if the server doesn't say. */
export function lerVeredito({flAprovado}: ResultadoVestibular = {}): boolean | undefined {
  return isNotNullOrEmpty(flAprovado) ? Number(flAprovado) === 1 : undefined;
}
