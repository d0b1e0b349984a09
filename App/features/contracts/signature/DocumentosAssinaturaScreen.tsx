/*
 * Lists the documents awaiting signature and opens the details of the one pressed. Pages come
 * through lerDocumentos into useLoadPages, and SharedList draws them along with the empty and
 * failure texts. The list can be fetched again in two ways, on reopening the screen and after a
 * save announced elsewhere, and both act on the same loader.
 */
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoadPages} from '@/core/hooks/useLoadPages';
import {useOnReopen} from '@/core/hooks/useOnReopen';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigate} from '@/core/navigation/navigate';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {LinhaDeDocumento} from './LinhaDeDocumento';
import {lerDocumentos} from './paginasDeDocumentos';
import {textoDoStatus} from './textoDoStatus';
import {textosDaFalha} from './textosDaFalha';

export default function DocumentosAssinaturaScreen() {
  const api = mainApi();
  // lerDocumentos gets the loader's page number unchanged; any conversion for the server is left
  // to it.
  const carga = useLoadPages(pagina => lerDocumentos(api, pagina));
  useOnReopen(carga.fetch);
  // concluirContrato calls announceSave from this hook's module once a signature is completed.
  // Without this line the list could go on showing a document that has just been signed.
  useReloadAfterSave(carga);
  return (
    <SharedList
      load={carga}
      onEndReachedThreshold={0.3}
      header={
        <SharedTituloTelaComponent
          dsTitulo="Docs. para Assinatura"
          dsSubtitulo="Confira abaixo os documentos que estão pendentes de assinatura"
        />
      }
      renderRow={documento => <Documento documento={documento} />}
      empty="Não há documentos pendentes de assinatura no momento"
      {...textosDaFalha(
        carga,
        'Ocorreu um erro ao carregar os documentos para assinatura.',
        'Não foi possível carregar mais documentos.',
      )}
    />
  );
}

/**
 * Passes only the document, without any access rule data, so the detail screen opens as for a
 * student who came by choice. The comment line is left out when empty and otherwise cut to one
 * line.
 */
const Documento = ({documento}: {documento: DocumentoAssinatura}) => (
  <LinhaDeDocumento icone="edit-document" onPress={() => navigate('DetalheDocumentoScreen', {documento})}>
    <SharedTextoBody1Component>{documento.documento}</SharedTextoBody1Component>
    <SharedTextoCaptionComponent>{textoDoStatus(documento.status) ?? '—'}</SharedTextoCaptionComponent>
    {documento.comentario ? (
      <SharedTextoCaptionComponent numberOfLines={1}>{documento.comentario}</SharedTextoCaptionComponent>
    ) : null}
  </LinhaDeDocumento>
);
