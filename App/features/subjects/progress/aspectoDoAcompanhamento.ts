/*
 * Decides the words and colours for the status of an activity and the colour of a progress bar.
 */
import {Colors} from '@/theme/Colors';

const {cello, green, tundora, geraldine, yellowGreen, energyYellow} = Colors;
const VERMELHO = '#f55753';
const AMARELO = '#FFBB00';

/**
 * The undefined in the type makes the compiler insist on the fallback in getStatus.
 */
const STATUS: Readonly<Record<string, readonly [dsStatus: string, color: string] | undefined>> = {
  NAO_INICIADO: ['Não iniciado', VERMELHO],
  PENDENTE: ['Pendente', AMARELO],
  INCOMPLETO: ['Incompleto', '#3b4752'],
  NAO_FINALIZADO: ['Não enviado', AMARELO],
  FINALIZADO: ['Finalizado', green],
  NAO_ENTREGUE: ['Não entregue', VERMELHO],
  ENCERRADO: ['Encerrado', cello],
  ENCERRADO_E_NAO_ENTREGUE: ['Encerrado e não entregue', cello],
};

/** The lists of activities have other texts for some of these statuses. */
export function getStatus(status: string | null | undefined) {
  const [dsStatus, color] = STATUS[status ?? ''] ?? ['', tundora];
  return {dsStatus, color};
}

/**
 * Lower limits belong to the higher band: 25 is already yellowGreen, 50 energyYellow, and 75
 * yellowGreen again.
 */
export function corDoPercentual(percentual: number): string {
  if (percentual < 25) return geraldine;
  return percentual >= 50 && percentual < 75 ? energyYellow : yellowGreen;
}
