/*
 * Lists the terms that have been accepted, one block of labelled lines per record. The screen
 * loads the records once through useLoad and leaves the placeholder, the failure and the empty
 * list to LoadedContent, so the row component deals with real records only. The title disappears
 * on failure, which leaves the failure text alone on the screen.
 */
import type {Aceite} from '@/api/main/ambiente/inicioTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {dataDoAceite} from './dataDoAceite';

export default function ListaAceitesScreen() {
  // The API method is passed without its object, so it has to work without `this`.
  const aceites = useLoad(mainApi().getListaDeAceites);
  return (
    <ScreenFrame>
      {!aceites.hasFailed && <SharedTituloTelaComponent dsTitulo="Lista de aceites realizados:" />}
      <LoadedContent
        load={aceites}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Não foi possível carregar as informações."
        empty="Não há registro de aceites realizado.">
        {lista => lista.map((aceite, posicao) => <LinhaDoAceite key={posicao} {...{aceite, posicao}} />)}
      </LoadedContent>
    </ScreenFrame>
  );
}

/**
 * Builds the lines from pairs of label and value, with the label as React key, so two lines must
 * not share a label. The ID is the row's position counted from 0, not a code of the record: the
 * first row shows "ID: 0". Any empty value becomes "- -", which covers a date that dataDoAceite
 * can't read, since it returns an empty text for that.
 */
const LinhaDoAceite = ({aceite, posicao}: {aceite: Aceite; posicao: number}) => (
  <SharedContainerListagemComponent>
    {[
      ['ID: ', String(posicao)],
      ['RA: ', aceite.cdUsuario],
      ['NOME: ', aceite.nmUsuario],
      ['ACEITE: ', aceite.nmAceite],
      ['DATA ACEITE: ', dataDoAceite(aceite.dhInsert)],
    ].map(([rotulo, valor]) => (
      <SharedTextoBody1Component key={rotulo}>
        {rotulo}
        <SharedTextoCaptionComponent>{valor || '- -'}</SharedTextoCaptionComponent>
      </SharedTextoBody1Component>
    ))}
  </SharedContainerListagemComponent>
);
