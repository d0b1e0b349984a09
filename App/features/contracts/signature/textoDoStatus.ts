import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import {statusDocumento} from '../public/statusDocumento';

/** What the student reads for a status; one that the app doesn't know is shown as it came, and none is nothing. */
export const textoDoStatus = (status: DocumentoAssinatura['status']): string | undefined =>
  status ? (statusDocumento(status) ?? status) : undefined;
