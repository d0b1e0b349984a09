import {requestSinglePermission} from '../../core/device/permissionUtil';
import {permissions} from '../../core/platform/phone/permissions';
import {Permissions} from '../../core/platform/phone/permissionTypes';
import {abrirEndereco} from '../files/abrirEndereco';
import {FileManager, type IdItem} from '../files/FileManager';
import {horaArquivo} from '../files/horaArquivo';
import {mensagemDe} from '../files/mensagemDe';
import {toast} from '../toasts/toast';
import {confirmacaoInicial, type EstadoDaTela, type OpcoesConfirmacao} from './estadoDaTela';

type Acao = (mensagem?: string) => void;
type Mudanca = Partial<EstadoDaTela> | ((state: Readonly<EstadoDaTela>) => Partial<EstadoDaTela> | null);

interface Tela {
  mudar: (change: Mudanca) => void;
  /** The screen is there and on top. */
  naTela: () => boolean;
  /** Takes the alert out of the route's parameters. */
  esquecerParametro: () => void;
}

const nada = () => {};

/** One alert and one question at a time, and downloads with a mark for each item: for `BaseComponent` and its hook. */
export class OperacoesDaTela {
  constructor(private readonly tela: Tela) {}

  /** Shows a message, unless another one is on screen. */
  appAlert = (msg?: string | null, title = 'ATENÇÃO', showModal = true) => {
    if (!msg) return;
    this.tela.mudar(({alertsModals, modal}) =>
      modal.showModal && alertsModals.length
        ? null
        : {alertsModals: showModal ? [msg] : [], modal: {showModal, title, msg}},
    );
  };

  fecharModal = () => {
    this.tela.esquecerParametro();
    this.tela.mudar(({modal}) => ({modal: {...modal, showModal: false}, alertsModals: []}));
  };

  /** Asks a question, which keeps nothing of the one before. */
  appConfirmation = ({titulo = '', ...opcoes}: OpcoesConfirmacao) =>
    this.tela.mudar({confirmation: {...confirmacaoInicial, title: titulo, ...opcoes, show: true}});

  /** Hidden first, so that the action can ask the next question. */
  responder = (action = nada) => {
    this.tela.mudar(({confirmation}) => ({confirmation: {...confirmation, show: false}}));
    action();
  };

  checkDownloadPermissions = () =>
    [Permissions.storageWrite, Permissions.storageRead].map(
      async permission => (await permissions.check(permission)) || requestSinglePermission(permission),
    );

  /** Downloads what the address serves as a file and opens it; any other address opens outside the app. */
  download = async (
    dsUrl: string | null | undefined,
    extensao: string,
    _flPdf?: boolean,
    _flag?: boolean,
    idItem?: IdItem,
  ): Promise<void> => {
    const fim = () => this.onEndDownloadCallback(undefined, idItem);
    if (!dsUrl) return fim();
    const arquivo = new FileManager(`${horaArquivo()}.${extensao}`, this.tela.naTela);
    const avisar = (mensagem: string) => {
      if (this.tela.naTela()) this.appAlert(mensagem);
    };
    try {
      if (!(await arquivo.validarDownload(dsUrl, extensao))) return fim();
    } catch (error) {
      avisar(mensagemDe(error));
      return fim();
    }
    await arquivo.pdfFetchSaveOrPreview(dsUrl, avisar, this.onEndDownloadCallback, idItem);
  };

  downloadSimples = (
    dsUrl: string | null | undefined,
    nmArquivo: string,
    onFalha: Acao = nada,
    onFim: Acao = nada,
    onInicio = nada,
  ): void => {
    if (!dsUrl) {
      onFalha();
      toast?.show('Link não encontrado');
      return;
    }
    onInicio();
    void new FileManager(nmArquivo, this.tela.naTela).downloadFileOrOpenLink(dsUrl, onFalha, onFim);
  };

  openLink = (
    dsUrl: string | null | undefined,
    flDownload = false,
    nmArquivo = 'arquivo',
    ...acoes: [onFalha?: Acao, onFim?: Acao, onInicio?: () => void]
  ): void => {
    if (!dsUrl) return;
    if (flDownload) this.downloadSimples(dsUrl, nmArquivo, ...acoes);
    else void abrirEndereco(dsUrl);
  };

  adicionarItemClicado = (idItem: IdItem) =>
    this.tela.mudar(({idsItensClicado}) => ({idsItensClicado: [...idsItensClicado, idItem]}));

  onEndDownloadCallback = (_mensagem?: string, idItem?: IdItem) => {
    if (idItem === undefined) return;
    this.tela.mudar(({idsItensClicado}) => {
      const posicao = idsItensClicado.indexOf(idItem);
      return {idsItensClicado: idsItensClicado.filter((_, outra) => outra !== posicao)};
    });
  };
}
