/*
 * Shows the shared screen helpers at work: alerts, confirmations, a download tied to a list item,
 * and the empty state. One useBaseComponent call supplies them all, and the dialogs it returns
 * must be rendered in the page.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {NoData} from '@/shared/screens/NoData';
import {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * Only a /main at the very end is swapped: a base ending in /main gives
 * /files/curso/regulamento.pdf, and any other base is kept whole.
 */
const REGULAMENTO = `${EnvironmentConfig.baseURL.replace(/\/main$/, '/files')}/curso/regulamento.pdf`;
const ID = 7;

export default function ScreensPage() {
  const {dialogs, appAlert, appConfirmation, idsItensClicado, adicionarItemClicado, download} =
    useBaseComponent();
  const removerAnexo = () =>
    appConfirmation({
      title: 'ATENÇÃO!',
      msg: 'Tem certeza que deseja remover o anexo?',
      btnCancelText: 'Não',
      btnConfirmText: 'Sim',
      // The success message is a second confirmation, opened from the first one's confirm button,
      // with its cancel button hidden.
      onPressConfirm: () =>
        appConfirmation({
          title: 'SUCESSO',
          msg: 'Anexo removido com sucesso',
          btnConfirmText: 'OK',
          hideCancel: true,
        }),
    });
  const baixar = () => {
    // Marks the item first, so that idsItensClicado includes ID and the button shows its loading
    // state. The same ID goes to download.
    adicionarItemClicado(ID);
    void download(REGULAMENTO, 'pdf', true, false, ID);
  };
  return (
    <Pagina>
      {dialogs}
      <Exemplo titulo="Alerta e perguntas">
        <SharedButtonComponent onPress={() => appAlert('Não foi possível carregar os dados.')}>
          Alerta
        </SharedButtonComponent>
        <SharedButtonComponent onPress={removerAnexo}>Remover o anexo</SharedButtonComponent>
        <SharedButtonComponent
          onPress={() =>
            appConfirmation({msg: 'Deseja realmente excluir a participação?', btnCancelText: 'Não'})
          }>
          Excluir a participação
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Download de um item da lista">
        <SharedButtonComponent onPress={baixar} loading={idsItensClicado.includes(ID)}>
          Regulamento
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Nada na tela inteira">
        <NoData texto="Nenhum arquivo encontrado." />
      </Exemplo>
    </Pagina>
  );
}
