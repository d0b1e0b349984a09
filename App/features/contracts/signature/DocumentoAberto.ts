/*
 * Route data: the document to open plus the DaRegra fields.
 */
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import type {DaRegra} from '../DaRegra';

export type DocumentoAberto = DaRegra & {documento: DocumentoAssinatura};
