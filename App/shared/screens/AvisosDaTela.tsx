/*
 * Turns the alert and the question in a screen's state into dialogs, or into `false`, which draws
 * nothing, while their flag is off. An empty alert title becomes "ATENÇÃO".
 */
import {AlertMessage} from '../alerts/AlertMessage';
import {ConfirmationMessage} from '../alerts/ConfirmationMessage';
import type {Alerta, Confirmacao} from './estadoDaTela';

/** The alert on screen, if there is one. */
export const AlertaDaTela = ({showModal, title, msg, onOk}: Alerta & {onOk: () => void}) =>
  showModal && <AlertMessage modalVisible titulo={title || 'ATENÇÃO'} mensagem={msg} onPress={onOk} />;

interface PerguntaProps extends Confirmacao {
  /**
   * Gets the action of the pressed button without running it, so the receiver can hide the
   * question first.
   */
  onResposta: (action?: () => void) => void;
}

/** The question on screen, if there is one. */
export const PerguntaDaTela = ({
  show,
  title,
  msg,
  onPressConfirm,
  onPressCancel,
  onResposta,
  ...botoes
}: PerguntaProps) =>
  show && (
    <ConfirmationMessage
      visible
      titulo={title || undefined}
      mensagem={msg}
      {...botoes}
      onPressConfirm={() => onResposta(onPressConfirm)}
      onPressCancel={() => onResposta(onPressCancel)}
    />
  );
