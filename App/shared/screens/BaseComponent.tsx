import {SemConteudoComponent, type SemConteudoProps} from '../lists/SemConteudoComponent';
import {BrValidationComponent} from './BrValidationComponent';
import {NoData} from './NoData';
import {ScreenAlert, ScreenQuestion} from './ScreenDialogs';
import {ScreenOperations} from './ScreenOperations';
import {type AlertState, initialState, type ScreenState} from './screenState';

export interface BaseState extends ScreenState {
  isRefreshing: boolean;
  /** Called when the student presses "OK" in an alert that `generateModalCustomOnPress` shows. */
  onPressModal?: () => void;
  questionarioAtual?: unknown;
}

export interface BaseProps {
  navigation?: {setParams(params: {modal: null}): void; isFocused?(): boolean};
  /** If the route's parameters contain an alert, the screen shows it when it opens. */
  route?: {params?: {modal?: Partial<AlertState> | null}};
}

/**
 * The base class of the older screens, which are classes. It offers alerts, questions and downloads. A new screen is
 * a function and uses `useBaseComponent`.
 */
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
    // Sets only the fields of this class. A subclass adds its own fields in its constructor.
    this.state = {...this.state, ...initial};
  }

  /** Shows an alert even if another one is open. `action` runs as soon as the alert has been rendered. */
  appAlertCallback = (msg: string, title = 'ATENÇÃO', showModal = true, action?: () => void) =>
    this.change({modal: {showModal, title, msg}}, action);

  /** Opens the alert with its last text and a new title, and stores a questionnaire in the screen's state. */
  appAlertQuiz = (title = 'ATENÇÃO', showModal = true, questionarioAtual?: unknown) =>
    this.change(({modal}) => ({modal: {...modal, showModal, title}, questionarioAtual}));

  generateModal = (onOk: () => void = this.fecharModal) => (
    <ScreenAlert {...this.state.modal} {...this.props.route?.params?.modal} onOk={onOk} />
  );

  generateModalCustomOnPress = () => this.generateModal(this.state.onPressModal);

  generateConfirmationModal = () => (
    <ScreenQuestion {...this.state.confirmation} onAnswer={this.operations.answer} />
  );

  /** A screen has nothing to render for its toasts, because they appear over the whole app. */
  generateToast = () => null;

  emptyData = (texto: string) => <NoData texto={texto} />;

  semConteudo = (
    texto: string,
    _second?: unknown,
    exibirIcone = true,
    textProps?: SemConteudoProps['textProps'],
  ) => <SemConteudoComponent texto={texto} exibirIcone={exibirIcone} textProps={textProps} />;

  /**
   * Calls `setState` for the fields of this class. The cast is needed because a subclass may add fields to the state.
   */
  private change(
    change: Partial<BaseState> | ((state: Readonly<BaseState>) => Partial<BaseState> | null),
    action?: () => void,
  ) {
    this.setState(change as Pick<S & BaseState, keyof BaseState>, action);
  }
}
