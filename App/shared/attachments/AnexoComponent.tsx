import type {DimensionValue} from 'react-native';

import {answerOr} from '@/core/basics/quietly';
import {operations} from '@/core/hooks/operations';
import type {CallConfig} from '@/core/http/types';
import {documentPicker} from '@/core/platform/files/documentPicker';
import {formFile} from '@/core/platform/files/formFile';
import {BaseComponent} from '../screens/BaseComponent';
import {AnexoComponentPadrao} from './AnexoComponentPadrao';
import {AnexoComponentReduzido} from './AnexoComponentReduzido';
import {AnexoOfflineComponent} from './AnexoOfflineComponent';
import {AnexoLayout, type ArquivoAnexo, createArquivoAnexo, percentOf} from './ArquivoAnexo';
import {reportProgress, trackUpload} from './uploads';

const MEGABYTE = 1048576;

interface Props<Uploaded, Custom> {
  /** Picking a file changes this array itself, not a copy. */
  arquivos: ArquivoAnexo<Uploaded>[] | null | undefined;
  /** Must store `arquivos` before it calls `upload`. */
  updateArquivosState: (arquivos: ArquivoAnexo<Uploaded>[], upload?: () => void) => void;
  apiUploadArquivo: (
    body: FormData,
    config: CallConfig,
    index: number,
    customProps: Custom | undefined,
    arquivo: ArquivoAnexo<Uploaded>,
  ) => unknown;
  layout?: number;
  texto?: string;
  /** In megabytes. */
  tamanhoMax?: number | string | null;
  /** A list contains MIME types. */
  fileType?: 'images' | readonly string[];
  disabled?: boolean;
  width?: DimensionValue;
  customProps?: Custom;
}

const layouts: Record<number, typeof AnexoComponentPadrao> = {
  [AnexoLayout.REDUZIDO]: AnexoComponentReduzido,
  [AnexoLayout.OFFLINE]: AnexoOfflineComponent,
};

/** The form itself stores the picked file and uploads it. */
export class AnexoComponent<Uploaded = unknown, Custom = unknown> extends BaseComponent<
  Props<Uploaded, Custom>
> {
  selecionaArquivo = async (): Promise<void> => {
    const {fileType} = this.props;
    const types = fileType === 'images' ? ['image/*'] : fileType;
    // The phone would fail to open a second file chooser.
    const pickedFiles = await operations.once('escolha de arquivo', () =>
      answerOr([], () => documentPicker.pick(types)),
    );
    if (!pickedFiles) return;
    const [pickedFile] = pickedFiles;
    if (!pickedFile) return this.appAlert('Ops! Tivemos um problema ao fazer o upload do arquivo.');
    const limit = Number(this.props.tamanhoMax) || 40;
    if ((pickedFile.size ?? 0) >= limit * MEGABYTE) {
      return this.appAlert(
        `Ops! O tamanho do arquivo escolhido é maior que o limite suportado.(${limit} MB)`,
      );
    }
    const arquivo = createArquivoAnexo(pickedFile);
    const arquivos = this.props.arquivos ?? [];
    arquivos.push(arquivo);
    this.props.updateArquivosState(arquivos, () =>
      trackUpload(arquivo, this.uploadArquivo(arquivo, arquivos)),
    );
  };

  /** A running upload continues. */
  removerArquivos = () => this.props.updateArquivosState([]);

  render() {
    const {arquivos, layout = AnexoLayout.PADRAO, texto, disabled, width} = this.props;
    const Layout = layouts[layout] ?? AnexoComponentPadrao;
    return (
      <>
        {this.generateModal()}
        <Layout
          arquivos={arquivos ?? []}
          texto={texto || undefined}
          disabled={disabled}
          width={width}
          selecionaArquivo={this.selecionaArquivo}
          removerArquivos={this.removerArquivos}
        />
      </>
    );
  }

  private async uploadArquivo(arquivo: ArquivoAnexo<Uploaded>, arquivos: ArquivoAnexo<Uploaded>[]) {
    const {uri, name, type = 'application/octet-stream', size} = arquivo;
    const index = arquivos.findIndex(({file}) => file === arquivo.file);
    const body = new FormData();
    body.append('file', await formFile({uri, name, type}));
    const config: CallConfig = {
      headers: {'content-type': 'multipart/form-data'},
      onUploadProgress: ({loaded}) => reportProgress(arquivo, percentOf(loaded, size)),
    };
    const {apiUploadArquivo, customProps} = this.props;
    await apiUploadArquivo(body, config, index, customProps, arquivo);
  }
}
