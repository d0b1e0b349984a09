/*
 * Carries out what a screen does beside showing its content: alerts, questions, downloads and
 * links. It keeps no state of its own but sends changes through a port to whoever holds the state.
 * `download` doesn't enter its item in the list of clicked items; a caller does that with
 * `adicionarItemClicado`, and `onEndDownloadCallback` takes the item out again. Errors from
 * checking a download become an alert, but only while the screen is on top.
 */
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
/**
 * The function form gets the latest state, which matters when several changes come before the next
 * render. Null leaves all fields as they are.
 */
type Change = Partial<ScreenState> | ((state: Readonly<ScreenState>) => Partial<ScreenState> | null);

interface ScreenPort {
  change: (change: Change) => void;
  isOnTop: () => boolean;
  /** Removes an alert from the route's parameters, so that it isn't shown again. */
  forgetParameter: () => void;
}

const noop = () => {};

/**
 * The operations are arrow functions in fields, so that each keeps `this` when passed on alone and
 * an object spread copies them, which it wouldn't do with prototype methods.
 */
export class ScreenOperations {
  constructor(private readonly screen: ScreenPort) {}

  /** Does nothing while an alert that it has opened before is still open. */
  appAlert = (msg?: string | null, title = 'ATENÇÃO', showModal = true) => {
    if (!msg) return;
    // The check runs inside the change, so that calls in quick succession see each other's result:
    // after `appAlert('A')`, `appAlert('B')` yields null and A stays.
    this.screen.change(({alertsModals, modal}) =>
      modal.showModal && alertsModals.length
        ? null
        : {alertsModals: showModal ? [msg] : [], modal: {showModal, title, msg}},
    );
  };

  /**
   * An alert can come from the route's parameters or from the state, so both are cleared. Title
   * and text stay in the state.
   */
  fecharModal = () => {
    this.screen.forgetParameter();
    this.screen.change(({modal}) => ({modal: {...modal, showModal: false}, alertsModals: []}));
  };

  /** Keeps nothing of the last question, whose action might otherwise run again. */
  appConfirmation = ({titulo: title = '', ...options}: QuestionOptions) =>
    this.screen.change({confirmation: {...initialQuestion, title, ...options, show: true}});

  /** Closes the question first, because its action may ask the next one. */
  answer = (action = noop) => {
    this.screen.change(({confirmation}) => ({confirmation: {...confirmation, show: false}}));
    action();
  };

  /**
   * Returns an array with one promise for each permission, not a single promise. Both checks start
   * at once, and a permission is requested only if its check fails.
   */
  checkDownloadPermissions = () =>
    [Permissions.storageWrite, Permissions.storageRead].map(
      async permission => (await permissions.check(permission)) || requestSinglePermission(permission),
    );

  download = async (
    dsUrl: string | null | undefined,
    extension: string,
    _flPdf?: boolean,
    _flag?: boolean,
    idItem?: IdItem,
  ): Promise<void> => {
    // The early exits go through here, or the item would stay listed as being downloaded.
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
    // Without an address neither `onStart` nor `onEnd` runs, only `onFailure`.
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
    // Actions left out arrive as undefined and so become the defaults of `downloadSimples`.
    // Opening an address calls none of them.
    if (flDownload) this.downloadSimples(dsUrl, fileName, ...actions);
    else void openAddress(dsUrl);
  };

  adicionarItemClicado = (idItem: IdItem) =>
    this.screen.change(({idsItensClicado}) => ({idsItensClicado: [...idsItensClicado, idItem]}));

  onEndDownloadCallback = (_message?: string, idItem?: IdItem) => {
    if (idItem === undefined) return;
    this.screen.change(({idsItensClicado}) => {
      // Removes a single occurrence, as an item can be listed twice: ending `a` in [a, b, a]
      // leaves [b, a]. For an unlisted item the index is -1, which matches no position, so the
      // list keeps its entries.
      const index = idsItensClicado.indexOf(idItem);
      return {idsItensClicado: idsItensClicado.filter((_, other) => other !== index)};
    });
  };
}
