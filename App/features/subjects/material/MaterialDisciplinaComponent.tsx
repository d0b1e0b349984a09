/*
 * Lists the files of a subject inside the options sheet, with a header that leads back to the
 * options. The list is loaded for `cdShortName` and sorted by description. Pressing an item
 * follows one of two paths: an item with `idArquivo` is logged, exchanged for a download link and
 * then downloaded, while one without it is treated as a plain link. `useAbrirMaterial` guards both
 * paths against a second press.
 */
import {useEffect} from 'react';

import type {ArquivoMaterialDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {openAddress} from '@/shared/files/openAddress';
import type {SecondaryViewProps} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {CabecalhoVoltar} from './CabecalhoVoltar';
import {ListagemMateriais} from './ListagemMateriais';
import {registrarAcessoMaterial, registrarDownloadMaterial} from './materialDisciplinaLog';
import {nomeDoMaterial} from './nomeDoMaterial';
import {porCodigoDeLetra} from './porCodigoDeLetra';
import {textosPelaDescricao} from './textosPelaDescricao';
import {useAbrirMaterial, useBaixarMaterial} from './useAbrirMaterial';

export default function MaterialDisciplinaComponent({
  cdShortName = '',
  onVoltarClick,
  toastRef,
}: Partial<SecondaryViewProps>) {
  const {listarMateriaisDaDisciplina, getArquivoDownloadLink} = mainApi();
  const baixar = useBaixarMaterial(toastRef);
  useEffect(() => void registrarAcessoMaterial(), []);

  const carga = useLoad(
    async (): Promise<LoadAnswer<ArquivoMaterialDisciplina[]>> => {
      const answer = await listarMateriaisDaDisciplina(cdShortName);
      if (!answer.ok) return {ok: false};
      // A successful answer without data becomes an empty list, so the empty notice appears rather
      // than a failure. Sorting makes a copy and leaves the answer's array as it was.
      return {ok: true, data: porCodigoDeLetra(answer.data ?? [], ({descricao}) => descricao)};
    },
    {key: cdShortName},
  );

  const {ocupados, onItemPress} = useAbrirMaterial(toastRef, async (item: ArquivoMaterialDisciplina) => {
    const {idArquivo, idApostila, dsUrl, nomeArquivoHash, tipo} = item;
    // Without a file id there is nothing to download. The item's own address is opened if it has
    // one; otherwise an error toast appears, in the sheet's toast if that is mounted and in the
    // global one if not.
    if (!idArquivo) {
      if (dsUrl) await openAddress(dsUrl);
      else
        ToastUtil.mostrar({
          dsTitulo: 'Arquivo não encontrado.',
          dsSubtitulo: 'Por favor, tente novamente.',
          config: ToastUtil.getErrorConfig,
          ref: toastRef?.current ?? toast,
        });
      return;
    }
    void registrarDownloadMaterial(idApostila, idArquivo, cdShortName);
    const {ok, data} = await getArquivoDownloadLink({hash: nomeArquivoHash ?? '', tipo: tipo ?? ''});
    // A failed link request passes undefined on, so `baixarAbrirArquivo` is still called and ends
    // the wait. Awaiting it keeps the row busy until the download is over, not just until the link
    // arrives.
    await baixar(ok ? data : undefined, nomeDoMaterial(item, cdShortName));
  });

  return (
    <ListagemMateriais
      carga={carga}
      flCabecalhoSempre
      cabecalho={<CabecalhoVoltar titulo="Material da disciplina" onPress={onVoltarClick} />}
      dsVazio="Sem materiais no momento"
      textos={textosPelaDescricao}
      ocupados={ocupados}
      onItemPress={item => void onItemPress(item)}
    />
  );
}
