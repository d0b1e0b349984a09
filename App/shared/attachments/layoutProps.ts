import type {DimensionValue} from 'react-native';

import type {ArquivoAnexo} from './ArquivoAnexo';

/** The properties that every layout of the attachment picker gets. */
export interface AnexoLayoutProps {
  arquivos: readonly ArquivoAnexo[];
  texto?: string;
  disabled?: boolean;
  width?: DimensionValue;
  selecionaArquivo: () => void;
  removerArquivos: () => void;
}
