import {Colors} from '@/theme/Colors';

/** The status of a charge, with the name, colour and icon that the student sees. */
export const StatusCobranca = {
  EXPIRADO: {key: 'EXPIRADO', displayName: 'VENCIDO', color: Colors.persianRed, icon: 'circle'},
  PAGO: {key: 'PAGO', displayName: 'PAGO', color: Colors.emerald, icon: 'checkbox-marked-circle'},
  ABERTO: {key: 'ABERTO', displayName: 'ABERTO', color: Colors.amber, icon: 'circle'},
} as const;

export type StatusDaCobranca = keyof typeof StatusCobranca;
