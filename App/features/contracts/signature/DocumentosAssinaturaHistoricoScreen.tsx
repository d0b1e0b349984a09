/*
 * Lists the history of one document, page by page. useLoadPages holds the loaded pages and
 * SharedList draws them, asking for more near the end; lerPagina turns each response into the form
 * that the loader expects. The same loader object also feeds the failure texts, so they match its
 * current state.
 */
import type {HistoricoDocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoadPages} from '@/core/hooks/useLoadPages';
import {useOnReopen} from '@/core/hooks/useOnReopen';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {dia} from '../forms/dia';
import {LinhaDeDocumento} from './LinhaDeDocumento';
import {ITENS_POR_PAGINA, lerPagina} from './paginasDeDocumentos';
import {textosDaFalha} from './textosDaFalha';

export default function DocumentosAssinaturaHistoricoScreen({
  route: {
    params: {documento},
  },
}: ScreenProps<'DocumentosAssinaturaHistoricoScreen'>) {
  const api = mainApi();
  // The loader counts pages from zero and the server from one, so page 0 is requested as 1 and
  // page 1 as 2.
  const carga = useLoadPages(
    async pagina =>
      lerPagina(await api.getHistoricoDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA, documento)),
    {key: documento},
  );
  // Passes the loader's own fetch, so reopening the screen refreshes the same list that is shown.
  useOnReopen(carga.fetch);
  return (
    <SharedList
      load={carga}
      onEndReachedThreshold={0.3}
      header={<SharedTituloTelaComponent dsTitulo="Histórico" dsSubtitulo={documento} />}
      renderRow={evento => <Evento evento={evento} />}
      empty="Não há histórico para esse documento"
      {...textosDaFalha(
        carga,
        'Ocorreu um erro ao carregar o histórico deste documento.',
        'Não foi possível carregar mais itens do histórico.',
      )}
    />
  );
}

/**
 * These rows have no onPress and so get no chevron. A date that dia renders as empty becomes a
 * dash.
 */
const Evento = ({evento: {data, comentario}}: {evento: HistoricoDocumentoAssinatura}) => (
  <LinhaDeDocumento icone="history">
    <SharedTextoBody1Component>{dia(data) || '—'}</SharedTextoBody1Component>
    <SharedTextoCaptionComponent>{comentario || 'Sem Comentário'}</SharedTextoCaptionComponent>
  </LinhaDeDocumento>
);
