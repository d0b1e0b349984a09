import {SemConteudoComponent, type SemConteudoProps} from '../lists/SemConteudoComponent';
import {BrValidationComponent} from './BrValidationComponent';
import {NoData} from './NoData';
import {ScreenAlert, ScreenQuestion} from './ScreenDialogs';
import {ScreenOperations} from './ScreenOperations';
import {type AlertState, initialState, type ScreenState} from './screenState';

export interface BaseState extends ScreenState {
  isRefreshing: boolean;
  /** The OK action of `generateModalCustomOnPress`. */
  onPressModal?: () => void;
  questionarioAtual?: unknown;
}

export interface BaseProps {
  navigation?: {setParams(params: {modal: null}): void; isFocused?(): boolean};
  /** An alert in the parameters shows when the screen opens. */
  route?: {params?: {modal?: Partial<AlertState> | null}};
}

/** What the older class screens share. A new screen is a function and takes `useBaseComponent`. */
export class BaseComponent<P = object, S = object> extends BrValidationComponent<
  P & BaseProps,
  S & BaseState
> {
  isAndroid = true;

  private readonly operations = new ScreenOperations({
    change: change => this.change(change),
    isOnTop: () => this.props.navigation?.isFocused?.() ?? true,
    forgetParameter: () => this.props.navigation?.setParams({modal: null}),
  });

  appAlert = this.operations.appAlert;
  fecharModal = this.operations.fecharModal;
  appConfirmation = this.operations.appConfirmation;
  checkDownloadPermissions = this.operations.checkDownloadPermissions;
  download = this.operations.download;
  downloadSimples = this.operations.downloadSimples;
  openLink = this.operations.openLink;
  adicionarItemClicado = this.operations.adicionarItemClicado;
  onEndDownloadCallback = this.operations.onEndDownloadCallback;

  constructor(props: P & BaseProps) {
    super(props);
    const initial: BaseState = {...initialState, isRefreshing: false};
    // A subclass adds its own keys in its constructor.
    this.state = {...this.state, ...initial};
  }

  /** Shows a message over any other; the action runs once it is there. */
  appAlertCallback = (msg: string, title = 'ATENÇÃO', showModal = true, action?: () => void) =>
    this.change({modal: {showModal, title, msg}}, action);

  /** Shows the last message again, and keeps the questionnaire for the screen. */
  appAlertQuiz = (title = 'ATENÇÃO', showModal = true, questionarioAtual?: unknown) =>
    this.change(({modal}) => ({modal: {...modal, showModal, title}, questionarioAtual}));

  generateModal = (onOk: () => void = this.fecharModal) => (
    <ScreenAlert {...this.state.modal} {...this.props.route?.params?.modal} onOk={onOk} />
  );

  generateModalCustomOnPress = () => this.generateModal(this.state.onPressModal);

  generateConfirmationModal = () => (
    <ScreenQuestion {...this.state.confirmation} onAnswer={this.operations.answer} />
  );

  /** Toasts are drawn over the whole app. */
  generateToast = () => null;

  emptyData = (texto: string) => <NoData texto={texto} />;

  semConteudo = (
    texto: string,
    _second?: unknown,
    exibirIcone = true,
    textProps?: SemConteudoProps['textProps'],
  ) => <SemConteudoComponent texto={texto} exibirIcone={exibirIcone} textProps={textProps} />;

  /** `setState` for the keys of this class, whatever a subclass adds to them. */
  private change(
    change: Partial<BaseState> | ((state: Readonly<BaseState>) => Partial<BaseState> | null),
    action?: () => void,
  ) {
    this.setState(change as Pick<S & BaseState, keyof BaseState>, action);
  }
}
