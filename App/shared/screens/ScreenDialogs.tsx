/*
 * Draws a screen's alert and question from its state; while `showModal` or `show` is false, the
 * result is `false` and nothing appears.
 */
import {AlertMessage} from '../alerts/AlertMessage';
import {ConfirmationMessage} from '../alerts/ConfirmationMessage';
import type {AlertState, QuestionState} from './screenState';

export const ScreenAlert = ({showModal, title, msg, onOk}: AlertState & {onOk: () => void}) =>
  showModal && <AlertMessage modalVisible titulo={title || 'ATENÇÃO'} mensagem={msg} onPress={onOk} />;

interface ScreenQuestionProps extends QuestionState {
  onAnswer: (action?: () => void) => void;
}

/**
 * Both buttons pass their action to `onAnswer` instead of running it. An empty title becomes
 * undefined, which leaves the heading to `ConfirmationMessage`.
 */
export const ScreenQuestion = ({
  show,
  title,
  msg,
  onPressConfirm,
  onPressCancel,
  onAnswer,
  ...buttons
}: ScreenQuestionProps) =>
  show && (
    <ConfirmationMessage
      visible
      titulo={title || undefined}
      mensagem={msg}
      {...buttons}
      onPressConfirm={() => onAnswer(onPressConfirm)}
      onPressCancel={() => onAnswer(onPressCancel)}
    />
  );
