/*
 * The contract of the attachment layouts: files come in, and picking and removing go out through
 * callbacks without arguments.
 */
import type {DimensionValue} from 'react-native';

import type {ArquivoAnexo} from './ArquivoAnexo';

export interface AnexoLayoutProps {
  arquivos: readonly ArquivoAnexo[];
  texto?: string;
  disabled?: boolean;
  width?: DimensionValue;
  selecionaArquivo: () => void;
  removerArquivos: () => void;
}
