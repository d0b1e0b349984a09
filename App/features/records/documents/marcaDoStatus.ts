/*
 * Maps a raw document status to an icon and colour by looking it up in two fixed lists.
 */
import type {Codigo} from '@/api/types';
import {Colors} from '@/theme/Colors';

/**
 * Entries here and in ENTREGUE must be lower case, because the status is lowered before the
 * comparison.
 */
const NAO_ENTREGUE = [
  'não entregue',
  'reprovou documento',
  'ead_nãoentregue',
  'ead_alunoreprovou',
  'entregue/aluno reprovou documento',
  'não entregue "x"',
  'entreguenaovalidadox',
  'entregue não validado x',
  'entreguenaovalidadodiploma',
  'entreguenaovalidado',
  'entregue não validado',
  'entreguenãovalidado',
];
const ENTREGUE = [
  'entreguevalidacaoespecial',
  'assinado pelo aluno',
  "assinado pelo aluno'",
  'assinado pelo aluno "x"',
  'assinado pelo aluno/validado "x"',
  'dispensado',
  'dispensado "x"',
  'ead_entreguevalidado',
  'entregue',
  'entregue validado',
  'entreguevalidado',
];

/**
 * A status in neither list falls through to the grey restore icon. The literal types from as const
 * keep the icon names exact for the caller.
 */
export function marcaDoStatus(status: Codigo) {
  const procurado = String(status).toLowerCase();
  if (NAO_ENTREGUE.includes(procurado)) return {name: 'close', color: Colors.fire} as const;
  if (ENTREGUE.includes(procurado)) return {name: 'done', color: Colors.apple} as const;
  return {name: 'restore', color: Colors.gray} as const;
}
