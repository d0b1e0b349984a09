import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {BaseComponent} from '../../../shared/screens/BaseComponent';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const arquivos = EnvironmentConfig.baseURL.replace(/\/main$/, '/files');
const ID = 7;

/** A class screen with what its base offers. */
export default class ScreensPage extends BaseComponent {
  removerAnexo = () =>
    this.appConfirmation({
      title: 'ATENÇÃO!',
      msg: 'Tem certeza que deseja remover o anexo?',
      btnCancelText: 'Não',
      btnConfirmText: 'Sim',
      onPressConfirm: () =>
        this.appConfirmation({
          title: 'SUCESSO',
          msg: 'Anexo removido com sucesso',
          btnConfirmText: 'OK',
          hideCancel: true,
        }),
    });

  excluirParticipacao = () =>
    this.appConfirmation({msg: 'Deseja realmente excluir a participação?', btnCancelText: 'Não'});

  baixar = (endereco: string) => () => {
    this.adicionarItemClicado(ID);
    void this.download(`${arquivos}/${endereco}`, 'pdf', true, false, ID);
  };

  render() {
    const baixando = this.state.idsItensClicado.includes(ID);
    return (
      <Pagina>
        {this.generateModal()}
        {this.generateConfirmationModal()}
        <Exemplo titulo="Alerta e perguntas">
          <SharedButtonComponent onPress={() => this.appAlert('Não foi possível carregar os dados.')}>
            Alerta
          </SharedButtonComponent>
          <SharedButtonComponent onPress={this.removerAnexo}>Remover o anexo</SharedButtonComponent>
          <SharedButtonComponent onPress={this.excluirParticipacao}>
            Excluir a participação
          </SharedButtonComponent>
        </Exemplo>
        <Exemplo titulo="Download de um item da lista">
          <SharedButtonComponent
            onPress={this.baixar('curso/regulamento.pdf')}
            disabled={baixando}
            loading={baixando}>
            Regulamento
          </SharedButtonComponent>
        </Exemplo>
        <Exemplo titulo="emptyData">{this.emptyData('Nenhum arquivo encontrado.')}</Exemplo>
        <Exemplo titulo="semConteudo">{this.semConteudo('Nenhuma participação.')}</Exemplo>
      </Pagina>
    );
  }
}
