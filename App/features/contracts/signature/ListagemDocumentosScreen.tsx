/*
 * Lists the student's documents with a status chip and opens the details of the one pressed.
 * useListagemDocumentosState turns the route parameters into the page loader and the event logger.
 * The parameters also travel on to the detail screen, so whatever brought the student here is
 * still known there.
 */
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {ChipDoStatus} from './ChipDoStatus';
import {LinhaDeDocumento} from './LinhaDeDocumento';
import {useListagemDocumentosState} from './useListagemDocumentosState';

export default function ListagemDocumentosScreen({route: {params}}: ScreenProps<'ListagemDocumentosScreen'>) {
  const {carga, registrar} = useListagemDocumentosState(params);
  // The log call isn't awaited, so a slow log doesn't delay opening the document.
  const abrir = (documento: DocumentoAssinatura) => {
    void registrar('CLICOU');
    // The document comes after the spread, so the pressed one wins if params should hold a field
    // of the same name. Dropping the spread would lose the access rule data on the way to signing.
    navigate('DetalheDocumentoScreen', {...params, documento});
  };
  return (
    <SharedList
      load={carga}
      onEndReachedThreshold={0.3}
      header={
        <SharedTituloTelaComponent
          dsTitulo="Docs. para Assinatura"
          dsSubtitulo="Confira seus documentos e realize a assinatura dos que estão pendentes."
        />
      }
      renderRow={documento => <Documento documento={documento} onPress={() => abrir(documento)} />}
      empty="Não há documentos disponíveis para validação!"
      defaultFailureText="Ocorreu um erro ao carregar os documentos para assinatura."
    />
  );
}

/**
 * Unlike the plain list of pending documents, this row shows the status as a coloured chip, placed
 * below the optional one-line comment.
 */
const Documento = ({documento, onPress}: {documento: DocumentoAssinatura; onPress: () => void}) => (
  <LinhaDeDocumento icone="description" onPress={onPress}>
    <SharedTextoBody1Component style={{fontWeight: '600'}}>{documento.documento}</SharedTextoBody1Component>
    {documento.comentario ? (
      <SharedTextoCaptionComponent numberOfLines={1}>{documento.comentario}</SharedTextoCaptionComponent>
    ) : null}
    <ChipDoStatus status={documento.status} />
  </LinhaDeDocumento>
);
