/*
 * Ties each charge status to its label, colour and icon; the type below follows the table's keys
 * by itself.
 */
import {Colors} from '@/theme/Colors';

export const StatusCobranca = {
  EXPIRADO: {key: 'EXPIRADO', displayName: 'VENCIDO', color: Colors.persianRed, icon: 'circle'},
  PAGO: {key: 'PAGO', displayName: 'PAGO', color: Colors.emerald, icon: 'checkbox-marked-circle'},
  ABERTO: {key: 'ABERTO', displayName: 'ABERTO', color: Colors.amber, icon: 'circle'},
} as const;

export type StatusDaCobranca = keyof typeof StatusCobranca;
