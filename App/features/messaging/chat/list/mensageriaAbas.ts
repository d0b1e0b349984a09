import {Colors} from '@/theme/Colors';

/** The keys are the names that the server uses. */
export const mensageriaAbas = {
  ATIVA: {dsChip: 'Ativos', color: Colors.green},
  AVISO: {dsChip: 'Comunicados', color: Colors.yellowOrange},
  HISTORICO: {dsChip: 'Históricos', color: Colors.cello},
};

export type MensageriaAba = keyof typeof mensageriaAbas;
