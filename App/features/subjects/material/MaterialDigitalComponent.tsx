/*
 * Lists a subject's digital books and opens the one that is pressed. `buscarMaterialDigital`
 * supplies the list, `enderecoMaterialDigital` picks the address, and `montarUrlComParametros`
 * adds the student's and subject's data to it. The page then opens in a sheet of this component
 * or, for partner students, through `openAddress`. `useAbrirMaterial` keeps the item busy during
 * all these steps.
 */
import {useEffect} from 'react';

import type {ItemMaterialEstudo} from '@/api/main/ensino/aulasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {downloadNotices} from '@/shared/files/downloadNotices';
import {openAddress} from '@/shared/files/openAddress';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {useDisciplina} from '../public/DisciplinaContext';
import {buscarMaterialDigital} from './buscarMaterialDigital';
import {enderecoMaterialDigital, isAlunoParceiro} from './enderecoMaterialDigital';
import {ListagemMateriais} from './ListagemMateriais';
import {registrarAcessoMaterial, registrarDownloadMaterial} from './materialDisciplinaLog';
import {useAbrirMaterial} from './useAbrirMaterial';
import {useEdtechLinkService} from './useEdtechLinkService';
import {usePaginaDoMaterial} from './usePaginaDoMaterial';

export default function MaterialDigitalComponent({toastRef}: Partial<BottomSheetContentProps>) {
  const {cdShortname = ''} = useDisciplina();
  const {cdUsuario} = useGlobalContextService();
  const {montarUrlComParametros} = useEdtechLinkService();
  const {abrirPagina, pagina} = usePaginaDoMaterial();
  const isOnTop = useOnTop();
  const carga = useLoad(() => buscarMaterialDigital(cdShortname), {key: cdShortname});
  // Runs once per mount. `void` keeps the promise from being returned, as React would take an
  // effect's return value for a cleanup function.
  useEffect(() => void registrarAcessoMaterial(), []);

  const {ocupados, onItemPress} = useAbrirMaterial(toastRef, async (item: ItemMaterialEstudo) => {
    // Not awaited, so the log entry does not delay the opening.
    void registrarDownloadMaterial(item.idApostila, item.idArquivo, cdShortname);
    const link = enderecoMaterialDigital(item, cdUsuario);
    // An empty address means that the item has neither a folder nor a link, so the user gets a
    // notice.
    if (!link) return downloadNotices(toastRef).noLink();
    const dsUrl = await montarUrlComParametros(link, cdShortname);
    // Building the address may wait for a subject lookup. If the user has moved on meanwhile,
    // nothing should open over the new screen.
    if (!isOnTop()) return;
    if (isAlunoParceiro(cdUsuario)) await openAddress(dsUrl);
    else abrirPagina(dsUrl);
  });

  return (
    <>
      <ListagemMateriais
        carga={carga}
        cabecalho={<SharedBottomSheetTitleComponent>Material digital</SharedBottomSheetTitleComponent>}
        dsVazio="Não há materiais no momento."
        textos={({titulo, descricao}) => ({titulo, detalhe: descricao})}
        ocupados={ocupados}
        onItemPress={item => void onItemPress(item)}
      />
      {pagina}
    </>
  );
}
