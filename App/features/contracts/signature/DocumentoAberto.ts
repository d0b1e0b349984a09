import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import type {DaRegra} from '../DaRegra';

/** The parameters of the screen that shows a document, and of the screens that follow its signature. */
export type DocumentoAberto = DaRegra & {documento: DocumentoAssinatura};
