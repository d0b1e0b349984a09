import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import type {DaRegra} from '../DaRegra';

/** What a document's page is opened with, and the end of its signature. */
export type DocumentoAberto = DaRegra & {documento: DocumentoAssinatura};
