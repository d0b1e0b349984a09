/*
 * Lists the external links that the permissions allow and opens the pressed one. The load reads
 * the permissions and lets linksExternosDe choose the entries, whose descricao becomes the text of
 * a row and whose valor is the address handed to links.open.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {links} from '@/core/platform/phone/links';
import {getCachePermissoesSistema} from '@/shared/access/permissoes';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {linksExternosDe} from './linksExternos';

export default function LinksExternosListPresencialScreen() {
  // The result is wrapped as a successful answer because useLoad works with answers of that form.
  // Many links need no permission, so the list has rows even for a student with none, and no text
  // for an empty list is given below.
  const linksExternos = useLoad(async () => ({
    ok: true,
    data: linksExternosDe(await getCachePermissoesSistema()),
  }));
  // While loading, a single row container with a spinner stands where the rows will appear.
  return (
    <SharedList
      load={linksExternos}
      placeholder={
        <SharedContainerListagemComponent>
          <SharedActivityIndicatorComponent />
        </SharedContainerListagemComponent>
      }
      header={
        <>
          <SharedTituloTelaComponent dsTitulo="Links Externos" flAdicionarPadding={false} />
          <SharedTextoSpanComponent style={{marginVertical: 10}}>
            Para complementar sua formação, você tem acesso a inúmeros sites e sistemas externos a nossa IES.
          </SharedTextoSpanComponent>
        </>
      }
      renderRow={({descricao, valor}) => (
        <SharedContainerListagemComponent flExibirIconeTouch onPress={() => void links.open(valor)}>
          <SharedTextoSpanComponent>{descricao}</SharedTextoSpanComponent>
        </SharedContainerListagemComponent>
      )}
    />
  );
}
