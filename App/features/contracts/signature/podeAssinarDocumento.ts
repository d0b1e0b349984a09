import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';

const A_ASSINAR = [
  'não entregue',
  'novo contrato a assinar',
  'novo contrato à assinar',
  'contratoaassinar',
  'novocontratoassinar',
];

/** Whether a document with this status is still to be signed. */
export const podeAssinarDocumento = (status: DocumentoAssinatura['status']): boolean =>
  A_ASSINAR.includes(String(status).toLowerCase());
