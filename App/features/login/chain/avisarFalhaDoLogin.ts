/*
 * Shows a login failure in a dialog with a single OK button.
 */
import {dialog} from '../../../core/platform/dialog';

export const avisarFalhaDoLogin = (mensagem: string): void =>
  dialog.alert('Erro ao fazer login', mensagem, [{text: 'OK'}]);
