/*
 * Tells whether a document still waits for a signature; the whole status must match, in upper or
 * lower case.
 */
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';

const A_ASSINAR = [
  'não entregue',
  'novo contrato a assinar',
  'novo contrato à assinar',
  'contratoaassinar',
  'novocontratoassinar',
];

export const podeAssinarDocumento = (status: DocumentoAssinatura['status']): boolean =>
  A_ASSINAR.includes(String(status).toLowerCase());
