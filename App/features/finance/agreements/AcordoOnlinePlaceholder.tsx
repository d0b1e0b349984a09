/*
 * Stands in for an agreement tab until the debt has loaded.
 */
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';

export const AcordoOnlinePlaceholder = () => <SharedListagemPlaceHolderComponent qtItens={4} height={100} />;
