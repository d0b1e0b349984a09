import {requestSinglePermission} from '../../core/device/permissionUtil';
import {permissions} from '../../core/platform/phone/permissions';
import {Permissions} from '../../core/platform/phone/permissionTypes';
import {AlertMessage} from '../alerts/AlertMessage';
import {ConfirmationMessage} from '../alerts/ConfirmationMessage';
import {abrirEndereco} from '../files/abrirEndereco';
import {FileManager, type IdItem} from '../files/FileManager';
import {horaArquivo} from '../files/horaArquivo';
import {mensagemDe} from '../files/mensagemDe';
import {SemConteudoComponent, type SemConteudoProps} from '../lists/SemConteudoComponent';
import {toast} from '../toasts/toast';
import {BrValidationComponent} from './BrValidationComponent';
import {SemDados} from './SemDados';

interface Alerta {
  showModal: boolean;
  title: string;
  msg: string;
}

interface Confirmacao {
  title: string;
  msg: string;
  btnConfirmText: string;
  btnCancelText: string;
  hideCancel: boolean;
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
}

interface OpcoesConfirmacao extends Partial<Confirmacao> {
  /** Stands in for `title`. */
  titulo?: string;
}

export interface BaseState {
  isRefreshing: boolean;
  /** Items whose download runs. */
  idsItensClicado: IdItem[];
  modal: Alerta;
  confirmation: Confirmacao & {show: boolean};
  /** The message on screen; while there is one, `appAlert` shows no other. */
  alertsModals: string[];
  /** The OK action of `generateModalCustomOnPress`. */
  onPressModal?: () => void;
  questionarioAtual?: unknown;
}

export interface BaseProps {
  navigation?: {setParams(params: {modal: null}): void; isFocused?(): boolean};
  /** An alert in the parameters shows when the screen opens. */
  route?: {params?: {modal?: Partial<Alerta> | null}};
}

const confirmacaoInicial = {
  show: false,
  title: '',
  msg: '',
  btnConfirmText: 'Confirmar',
  btnCancelText: 'Cancelar',
  hideCancel: false,
};

const nada = () => {};

/** What the class screens share: one alert and one confirmation at a time, downloads, empty states. */
export class BaseComponent<P = object, S = object> extends BrValidationComponent<
  P & BaseProps,
  S & BaseState
> {
  isAndroid = true;

  constructor(props: P & BaseProps) {
    super(props);
    const inicial: BaseState = {
      isRefreshing: false,
      idsItensClicado: [],
      modal: {showModal: false, title: '', msg: ''},
      confirmation: confirmacaoInicial,
      alertsModals: [],
    };
    // A subclass adds its own keys in its constructor.
    this.state = {...this.state, ...inicial};
  }

  /** Shows a message, unless another one is on screen. */
  appAlert = (msg?: string | null, title = 'ATENÇÃO', showModal = true) => {
    if (!msg) return;
    this.mudar(({alertsModals, modal}) =>
      modal.showModal && alertsModals.length
        ? null
        : {alertsModals: showModal ? [msg] : [], modal: {showModal, title, msg}},
    );
  };
  /** Shows a message over any other; the action runs once it is there. */
  appAlertCallback = (msg: string, title = 'ATENÇÃO', showModal = true, action = nada) =>
    this.mudar({modal: {showModal, title, msg}}, action);

  /** Shows the last message again, and keeps the questionnaire for the screen. */
  appAlertQuiz = (title = 'ATENÇÃO', showModal = true, questionarioAtual?: unknown) =>
    this.mudar(({modal}) => ({modal: {...modal, showModal, title}, questionarioAtual}));

  fecharModal = () => {
    this.props.navigation?.setParams({modal: null});
    this.mudar(({modal}) => ({modal: {...modal, showModal: false}, alertsModals: []}));
  };

  generateModal = (onOk: () => void = this.fecharModal) => {
    const {showModal, title, msg} = {...this.state.modal, ...this.props.route?.params?.modal};
    return showModal ? (
      <AlertMessage modalVisible titulo={title || 'ATENÇÃO'} mensagem={msg} onPress={onOk} />
    ) : null;
  };

  generateModalCustomOnPress = () => this.generateModal(this.state.onPressModal);

  appConfirmation = ({titulo = '', ...opcoes}: OpcoesConfirmacao) =>
    this.mudar({confirmation: {...confirmacaoInicial, title: titulo, ...opcoes, show: true}});

  generateConfirmationModal = () => {
    const {show, title, msg, onPressConfirm, onPressCancel, ...botoes} = this.state.confirmation;
    // Hidden first, so that the action can ask the next question.
    const responder = (action = nada) => {
      this.mudar(({confirmation}) => ({confirmation: {...confirmation, show: false}}));
      action();
    };
    return show ? (
      <ConfirmationMessage
        visible
        titulo={title || undefined}
        mensagem={msg}
        {...botoes}
        onPressConfirm={() => responder(onPressConfirm)}
        onPressCancel={() => responder(onPressCancel)}
      />
    ) : null;
  };

  /** Toasts are drawn over the whole app. */
  generateToast = () => null;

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
    const arquivo = new FileManager(`${horaArquivo()}.${extensao}`, this.naTela);
    const avisar = (mensagem: string) => {
      if (this.naTela()) this.appAlert(mensagem);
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
    onFalha: (mensagem?: string) => void = nada,
    onFim: (mensagem?: string) => void = nada,
    onInicio = nada,
  ): void => {
    if (!dsUrl) {
      onFalha();
      toast?.show('Link não encontrado');
      return;
    }
    onInicio();
    void new FileManager(nmArquivo, this.naTela).downloadFileOrOpenLink(dsUrl, onFalha, onFim);
  };

  openLink = (
    dsUrl: string | null | undefined,
    flDownload = false,
    nmArquivo = 'arquivo',
    ...acoes: [
      onFalha?: (mensagem?: string) => void,
      onFim?: (mensagem?: string) => void,
      onInicio?: () => void,
    ]
  ): void => {
    if (!dsUrl) return;
    if (flDownload) this.downloadSimples(dsUrl, nmArquivo, ...acoes);
    else void abrirEndereco(dsUrl);
  };

  emptyData = (texto: string) => <SemDados texto={texto} />;

  semConteudo = (
    texto: string,
    _segundo?: unknown,
    exibirIcone = true,
    textProps?: SemConteudoProps['textProps'],
  ) => <SemConteudoComponent texto={texto} exibirIcone={exibirIcone} textProps={textProps} />;

  adicionarItemClicado = (idItem: IdItem) =>
    this.mudar(({idsItensClicado}) => ({idsItensClicado: [...idsItensClicado, idItem]}));

  onEndDownloadCallback = (_mensagem?: string, idItem?: IdItem) => {
    if (idItem === undefined) return;
    this.mudar(({idsItensClicado}) => {
      const posicao = idsItensClicado.indexOf(idItem);
      return {idsItensClicado: idsItensClicado.filter((_, outra) => outra !== posicao)};
    });
  };

  private naTela = () => this.props.navigation?.isFocused?.() ?? true;

  /** `setState` for the keys of this class, whatever a subclass adds to them. */
  private mudar(
    change: Partial<BaseState> | ((state: Readonly<BaseState>) => Partial<BaseState> | null),
    action?: () => void,
  ) {
    this.setState(change as Pick<S & BaseState, keyof BaseState>, action);
  }
}
