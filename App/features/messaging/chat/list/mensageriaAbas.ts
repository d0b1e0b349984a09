import {Colors} from '../../../../theme/Colors';

/** The tabs of the conversation list, by the key that the server knows them by. */
export const mensageriaAbas = {
  ATIVA: {dsChip: 'Ativos', color: Colors.green},
  AVISO: {dsChip: 'Comunicados', color: Colors.yellowOrange},
  HISTORICO: {dsChip: 'Históricos', color: Colors.cello},
};

export type MensageriaAba = keyof typeof mensageriaAbas;
