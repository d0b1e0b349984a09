/*
 * Gives class screens their alerts, questions, downloads and links by handing the work to a
 * `ScreenOperations` object. That object changes the component's state through `change`, and the
 * `generate` methods draw dialogs from the state. A subclass must place those dialogs in its own
 * `render`, or nothing appears.
 */
import {SemConteudoComponent, type SemConteudoProps} from '../lists/SemConteudoComponent';
import {BrValidationComponent} from './BrValidationComponent';
import {NoData} from './NoData';
import {ScreenAlert, ScreenQuestion} from './ScreenDialogs';
import {ScreenOperations} from './ScreenOperations';
import {type AlertState, initialState, type ScreenState} from './screenState';

interface BaseState extends ScreenState {
  isRefreshing: boolean;
  onPressModal?: () => void;
  questionarioAtual?: unknown;
}

export interface BaseProps {
  navigation?: {setParams(params: {modal: null}): void; isFocused?(): boolean};
  route?: {params?: {modal?: Partial<AlertState> | null}};
}

/** For components that are classes. Others use `useBaseComponent`. */
export class BaseComponent<P = object, S = object> extends BrValidationComponent<
  P & BaseProps,
  S & BaseState
> {
  isAndroid = true;

  /**
   * Must stay above the fields that copy its methods. The callbacks read `this.props` when called,
   * so they see the current navigation and not the one from construction.
   */
  private readonly operations = new ScreenOperations({
    change: change => this.change(change),
    // Without navigation, as in a component drawn on its own, the screen counts as being on top.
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

  /**
   * A subclass that sets `state` in its own constructor must spread `this.state` into it, or the
   * dialogs lose the fields they read.
   */
  constructor(props: P & BaseProps) {
    super(props);
    const initial: BaseState = {...initialState, isRefreshing: false};
    this.state = {...this.state, ...initial};
  }

  /** Unlike `appAlert`, also works while another alert is open. */
  appAlertCallback = (msg: string, title = 'ATENÇÃO', showModal = true, action?: () => void) =>
    this.change({modal: {showModal, title, msg}}, action);

  /**
   * Leaves `msg` as it is, so the alert shows the text that was set last.
   */
  appAlertQuiz = (title = 'ATENÇÃO', showModal = true, questionarioAtual?: unknown) =>
    this.change(({modal}) => ({modal: {...modal, showModal, title}, questionarioAtual}));

  /**
   * Route parameters come last and win over the state: `{showModal: true}` there shows the alert
   * even if the state says false. That is why closing also sets the parameter to null, which adds
   * nothing when spread.
   */
  generateModal = (onOk: () => void = this.fecharModal) => (
    <ScreenAlert {...this.state.modal} {...this.props.route?.params?.modal} onOk={onOk} />
  );

  /**
   * While `onPressModal` is undefined, the default parameter applies and OK closes the alert.
   */
  generateModalCustomOnPress = () => this.generateModal(this.state.onPressModal);

  generateConfirmationModal = () => (
    <ScreenQuestion {...this.state.confirmation} onAnswer={this.operations.answer} />
  );

  /** Toasts appear over the whole app. */
  generateToast = () => null;

  emptyData = (texto: string) => <NoData texto={texto} />;

  semConteudo = (
    texto: string,
    _second?: unknown,
    exibirIcone = true,
    textProps?: SemConteudoProps['textProps'],
  ) => <SemConteudoComponent texto={texto} exibirIcone={exibirIcone} textProps={textProps} />;

  /** With a cast, because a subclass may add fields to the state. */
  private change(
    change: Partial<BaseState> | ((state: Readonly<BaseState>) => Partial<BaseState> | null),
    action?: () => void,
  ) {
    // React calls `action` after the change has been applied, so it can read the new state.
    this.setState(change as Pick<S & BaseState, keyof BaseState>, action);
  }
}
