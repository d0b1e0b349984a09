import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {statusDocumento} from '../public/statusDocumento';

/**
 * The text that the student reads for a document's status. A status that the app doesn't know is shown as the server
 * sent it.
 */
export const textoDoStatus = (status: DocumentoAssinatura['status']): string | undefined =>
  status ? (statusDocumento(status) ?? status) : undefined;
