/*
 * Gives the text for a status, or the status itself if it has none.
 */
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {statusDocumento} from '../public/statusDocumento';

export const textoDoStatus = (status: DocumentoAssinatura['status']): string | undefined =>
  status ? (statusDocumento(status) ?? status) : undefined;
