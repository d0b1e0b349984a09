import {requestSinglePermission} from '@/core/device/permissionUtil';
import {permissions} from '@/core/platform/phone/permissions';
import {Permissions} from '@/core/platform/phone/permissionTypes';
import {errorMessage} from '../files/errorMessage';
import {FileManager, type IdItem} from '../files/FileManager';
import {numberForFileName} from '../files/numberForFileName';
import {openAddress} from '../files/openAddress';
import {toast} from '../toasts/toast';
import {initialQuestion, type QuestionOptions, type ScreenState} from './screenState';

type Action = (message?: string) => void;
type Change = Partial<ScreenState> | ((state: Readonly<ScreenState>) => Partial<ScreenState> | null);

interface ScreenPort {
  change: (change: Change) => void;
  /** Tells whether the screen is open and visible. */
  isOnTop: () => boolean;
  /**
   * A screen can be opened with an alert in its route parameters. This removes that alert, so that it isn't shown
   * again.
   */
  forgetParameter: () => void;
}

const noop = () => {};

/**
 * The alerts, questions and downloads of one screen. At most one alert and one question are open at a time. The state
 * also lists the items that are being downloaded, so that the screen can mark them. `BaseComponent` and
 * `useBaseComponent` use this class.
 */
export class ScreenOperations {
  constructor(private readonly screen: ScreenPort) {}

  /** Shows an alert, unless another one is already open. */
  appAlert = (msg?: string | null, title = 'ATENÇÃO', showModal = true) => {
    if (!msg) return;
    this.screen.change(({alertsModals, modal}) =>
      modal.showModal && alertsModals.length
        ? null
        : {alertsModals: showModal ? [msg] : [], modal: {showModal, title, msg}},
    );
  };

  fecharModal = () => {
    this.screen.forgetParameter();
    this.screen.change(({modal}) => ({modal: {...modal, showModal: false}, alertsModals: []}));
  };

  /**
   * Asks the student a question. Options that aren't given get their default values, not those of the last question.
   */
  appConfirmation = ({titulo: title = '', ...options}: QuestionOptions) =>
    this.screen.change({confirmation: {...initialQuestion, title, ...options, show: true}});

  /** Closes the question before its action runs, because the action may ask the next question. */
  answer = (action = noop) => {
    this.screen.change(({confirmation}) => ({confirmation: {...confirmation, show: false}}));
    action();
  };

  checkDownloadPermissions = () =>
    [Permissions.storageWrite, Permissions.storageRead].map(
      async permission => (await permissions.check(permission)) || requestSinglePermission(permission),
    );

  /**
   * Downloads a file and opens it. If the address leads to a web page instead of a file, the address is opened in the
   * browser.
   */
  download = async (
    dsUrl: string | null | undefined,
    extension: string,
    _flPdf?: boolean,
    _flag?: boolean,
    idItem?: IdItem,
  ): Promise<void> => {
    const end = () => this.onEndDownloadCallback(undefined, idItem);
    if (!dsUrl) return end();
    const file = new FileManager(`${numberForFileName()}.${extension}`, this.screen.isOnTop);
    const notify = (message: string) => {
      if (this.screen.isOnTop()) this.appAlert(message);
    };
    try {
      if (!(await file.validarDownload(dsUrl, extension))) return end();
    } catch (error) {
      notify(errorMessage(error));
      return end();
    }
    await file.pdfFetchSaveOrPreview(dsUrl, notify, this.onEndDownloadCallback, idItem);
  };

  downloadSimples = (
    dsUrl: string | null | undefined,
    fileName: string,
    onFailure: Action = noop,
    onEnd: Action = noop,
    onStart = noop,
  ): void => {
    if (!dsUrl) {
      onFailure();
      toast?.show('Link não encontrado');
      return;
    }
    onStart();
    void new FileManager(fileName, this.screen.isOnTop).downloadFileOrOpenLink(dsUrl, onFailure, onEnd);
  };

  openLink = (
    dsUrl: string | null | undefined,
    flDownload = false,
    fileName = 'arquivo',
    ...actions: [onFailure?: Action, onEnd?: Action, onStart?: () => void]
  ): void => {
    if (!dsUrl) return;
    if (flDownload) this.downloadSimples(dsUrl, fileName, ...actions);
    else void openAddress(dsUrl);
  };

  adicionarItemClicado = (idItem: IdItem) =>
    this.screen.change(({idsItensClicado}) => ({idsItensClicado: [...idsItensClicado, idItem]}));

  onEndDownloadCallback = (_message?: string, idItem?: IdItem) => {
    if (idItem === undefined) return;
    this.screen.change(({idsItensClicado}) => {
      const index = idsItensClicado.indexOf(idItem);
      return {idsItensClicado: idsItensClicado.filter((_, other) => other !== index)};
    });
  };
}
