import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';

/** As the server lists it before the signature. */
export const CONTRATO = {
  documento: 'TBR_ALUNO_CONTRATO',
  status: 'Não Entregue',
  comentario: null,
} as const satisfies DocumentoAssinatura;
