import type {IdItem} from '../files/FileManager';

export interface Alerta {
  showModal: boolean;
  title: string;
  msg: string;
}

export interface Confirmacao {
  show: boolean;
  title: string;
  msg: string;
  btnConfirmText: string;
  btnCancelText: string;
  hideCancel: boolean;
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
}

export interface OpcoesConfirmacao extends Partial<Omit<Confirmacao, 'show'>> {
  /** Stands in for `title`. */
  titulo?: string;
}

export interface EstadoDaTela {
  /** Items whose download runs. */
  idsItensClicado: IdItem[];
  modal: Alerta;
  confirmation: Confirmacao;
  /** The message on screen; while there is one, `appAlert` shows no other. */
  alertsModals: string[];
}

export const confirmacaoInicial: Confirmacao = {
  show: false,
  title: '',
  msg: '',
  btnConfirmText: 'Confirmar',
  btnCancelText: 'Cancelar',
  hideCancel: false,
};

export const estadoInicial: EstadoDaTela = {
  idsItensClicado: [],
  modal: {showModal: false, title: '', msg: ''},
  confirmation: confirmacaoInicial,
  alertsModals: [],
};
