/*
 * Lists a subject's study material, leaving out the digital books, and opens what is pressed. An
 * item with an address gets the student's and subject's parameters and opens as a page in this
 * component's sheet. One without an address is downloaded: its `nomeArquivoHash` is exchanged for
 * a link, which goes to `baixar` with a file name built from title and subject. `useAbrirMaterial`
 * keeps the item busy until the chosen path ends.
 */
import type {ItemMaterialEstudo} from '@/api/main/ensino/aulasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {useDisciplina} from '../public/DisciplinaContext';
import {ListagemMateriais} from './ListagemMateriais';
import {nomeDoMaterial} from './nomeDoMaterial';
import {textosPelaDescricao} from './textosPelaDescricao';
import {useAbrirMaterial, useBaixarMaterial} from './useAbrirMaterial';
import {useEdtechLinkService} from './useEdtechLinkService';
import {usePaginaDoMaterial} from './usePaginaDoMaterial';

const {logEvent, useLogOpening} = screenEvents('MaterialEstudosComponent');

export default function MaterialEstudosComponent({toastRef}: Partial<BottomSheetContentProps>) {
  const {cdShortname = ''} = useDisciplina();
  const {getMaterialDeEstudo, baixarMaterialDeEstudosDisciplina} = mainApi();
  const {montarUrlComParametros} = useEdtechLinkService();
  const {abrirPagina, pagina} = usePaginaDoMaterial();
  const baixar = useBaixarMaterial(toastRef);
  const isOnTop = useOnTop();
  useLogOpening();

  const carga = useLoad(
    async (): Promise<LoadAnswer<ItemMaterialEstudo[]>> => {
      // `cdShortname` falls back to an empty string above, so the request is made even if the
      // context has no subject.
      const answer = await getMaterialDeEstudo({cdShortname});
      // Entries of the type "zip" are digital books, which have a list of their own.
      return answer.ok ? {ok: true, data: answer.data?.filter(({tipo}) => tipo !== 'zip')} : {ok: false};
    },
    {key: cdShortname},
  );

  const {ocupados, onItemPress} = useAbrirMaterial(toastRef, async (item: ItemMaterialEstudo) => {
    const {idApostila, idArquivo, nomeArquivoHash} = item;
    // Logged before the paths divide, so pages and downloads are both recorded. The ids go into
    // one text, where a missing id leaves its place empty: "ID_APOSTILA: 5,ID_ARQUIVO: ".
    void logEvent('CLICOU', {
      tipoConteudo: 'MATERIAL DE ESTUDO',
      shortname: cdShortname,
      conteudo: nomeArquivoHash,
      itemTela: `ID_APOSTILA: ${idApostila ?? ''},ID_ARQUIVO: ${idArquivo ?? ''}`,
    });
    if (item.dsUrl) {
      const dsUrl = await montarUrlComParametros(item.dsUrl, cdShortname);
      // The address may have waited for a subject lookup, so the sheet opens just if this screen
      // is still in front.
      if (isOnTop()) abrirPagina(dsUrl);
      return;
    }
    const {ok, data} = await baixarMaterialDeEstudosDisciplina(nomeArquivoHash ?? '');
    // As with the subject's files, a failed request hands over undefined instead of returning
    // early, which leaves the outcome to the download service.
    await baixar(ok ? data : undefined, nomeDoMaterial(item, cdShortname));
  });

  return (
    <>
      <ListagemMateriais
        carga={carga}
        cabecalho={<SharedBottomSheetTitleComponent>Material de estudo</SharedBottomSheetTitleComponent>}
        dsVazio="Não há materiais no momento."
        textos={item => {
          // The detail may be a file type or a title. `String` makes the lower-casing work for
          // values that are not strings, too.
          const {titulo, detalhe} = textosPelaDescricao(item);
          return {titulo, detalhe: String(detalhe ?? '').toLowerCase(), flTituloNormal: true};
        }}
        ocupados={ocupados}
        onItemPress={item => void onItemPress(item)}
      />
      {pagina}
    </>
  );
}
