import type {IdItem} from '../files/FileManager';

export interface AlertState {
  showModal: boolean;
  title: string;
  msg: string;
}

export interface QuestionState {
  show: boolean;
  title: string;
  msg: string;
  btnConfirmText: string;
  btnCancelText: string;
  hideCancel: boolean;
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
}

export interface QuestionOptions extends Partial<Omit<QuestionState, 'show'>> {
  /** Another name for `title`. */
  titulo?: string;
}

export interface ScreenState {
  /** The items that are being downloaded. */
  idsItensClicado: IdItem[];
  modal: AlertState;
  confirmation: QuestionState;
  /** The text of the alert that `appAlert` has opened, as long as that is open. */
  alertsModals: string[];
}

export const initialQuestion: QuestionState = {
  show: false,
  title: '',
  msg: '',
  btnConfirmText: 'Confirmar',
  btnCancelText: 'Cancelar',
  hideCancel: false,
};

export const initialState: ScreenState = {
  idsItensClicado: [],
  modal: {showModal: false, title: '', msg: ''},
  confirmation: initialQuestion,
  alertsModals: [],
};
