import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';

/** The enrolment contract among the documents, as long as nobody has signed it. */
export const CONTRATO = {
  documento: 'TBR_ALUNO_CONTRATO',
  status: 'Não Entregue',
  comentario: null,
} as const satisfies DocumentoAssinatura;
