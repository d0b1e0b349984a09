import {SemConteudoComponent, type SemConteudoProps} from '../lists/SemConteudoComponent';
import {AlertaDaTela, PerguntaDaTela} from './AvisosDaTela';
import {BrValidationComponent} from './BrValidationComponent';
import {type Alerta, type EstadoDaTela, estadoInicial} from './estadoDaTela';
import {OperacoesDaTela} from './OperacoesDaTela';
import {SemDados} from './SemDados';

export interface BaseState extends EstadoDaTela {
  isRefreshing: boolean;
  /** The OK action of `generateModalCustomOnPress`. */
  onPressModal?: () => void;
  questionarioAtual?: unknown;
}

export interface BaseProps {
  navigation?: {setParams(params: {modal: null}): void; isFocused?(): boolean};
  /** An alert in the parameters shows when the screen opens. */
  route?: {params?: {modal?: Partial<Alerta> | null}};
}

/** What the older class screens share. A new screen is a function and takes `useBaseComponent`. */
export class BaseComponent<P = object, S = object> extends BrValidationComponent<
  P & BaseProps,
  S & BaseState
> {
  isAndroid = true;

  private readonly operacoes = new OperacoesDaTela({
    mudar: change => this.mudar(change),
    naTela: () => this.props.navigation?.isFocused?.() ?? true,
    esquecerParametro: () => this.props.navigation?.setParams({modal: null}),
  });

  appAlert = this.operacoes.appAlert;
  fecharModal = this.operacoes.fecharModal;
  appConfirmation = this.operacoes.appConfirmation;
  checkDownloadPermissions = this.operacoes.checkDownloadPermissions;
  download = this.operacoes.download;
  downloadSimples = this.operacoes.downloadSimples;
  openLink = this.operacoes.openLink;
  adicionarItemClicado = this.operacoes.adicionarItemClicado;
  onEndDownloadCallback = this.operacoes.onEndDownloadCallback;

  constructor(props: P & BaseProps) {
    super(props);
    const inicial: BaseState = {...estadoInicial, isRefreshing: false};
    // A subclass adds its own keys in its constructor.
    this.state = {...this.state, ...inicial};
  }

  /** Shows a message over any other; the action runs once it is there. */
  appAlertCallback = (msg: string, title = 'ATENÇÃO', showModal = true, action?: () => void) =>
    this.mudar({modal: {showModal, title, msg}}, action);

  /** Shows the last message again, and keeps the questionnaire for the screen. */
  appAlertQuiz = (title = 'ATENÇÃO', showModal = true, questionarioAtual?: unknown) =>
    this.mudar(({modal}) => ({modal: {...modal, showModal, title}, questionarioAtual}));

  generateModal = (onOk: () => void = this.fecharModal) => (
    <AlertaDaTela {...this.state.modal} {...this.props.route?.params?.modal} onOk={onOk} />
  );

  generateModalCustomOnPress = () => this.generateModal(this.state.onPressModal);

  generateConfirmationModal = () => (
    <PerguntaDaTela {...this.state.confirmation} onResposta={this.operacoes.responder} />
  );

  /** Toasts are drawn over the whole app. */
  generateToast = () => null;

  emptyData = (texto: string) => <SemDados texto={texto} />;

  semConteudo = (
    texto: string,
    _segundo?: unknown,
    exibirIcone = true,
    textProps?: SemConteudoProps['textProps'],
  ) => <SemConteudoComponent texto={texto} exibirIcone={exibirIcone} textProps={textProps} />;

  /** `setState` for the keys of this class, whatever a subclass adds to them. */
  private mudar(
    change: Partial<BaseState> | ((state: Readonly<BaseState>) => Partial<BaseState> | null),
    action?: () => void,
  ) {
    this.setState(change as Pick<S & BaseState, keyof BaseState>, action);
  }
}
