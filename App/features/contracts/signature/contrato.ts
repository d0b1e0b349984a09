import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';

/** The unsigned enrolment contract as an entry of the list of documents. */
export const CONTRATO = {
  documento: 'TBR_ALUNO_CONTRATO',
  status: 'Não Entregue',
  comentario: null,
} as const satisfies DocumentoAssinatura;
