import type {DimensionValue} from 'react-native';

import type {ArquivoAnexo} from './ArquivoAnexo';

/** What each layout of the attachment picker draws from. */
export interface AnexoLayoutProps {
  arquivos: readonly ArquivoAnexo[];
  texto?: string;
  disabled?: boolean;
  width?: DimensionValue;
  selecionaArquivo: () => void;
  removerArquivos: () => void;
}
