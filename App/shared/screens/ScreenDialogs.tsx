import {AlertMessage} from '../alerts/AlertMessage';
import {ConfirmationMessage} from '../alerts/ConfirmationMessage';
import type {AlertState, QuestionState} from './screenState';

/** Shows the alert of a screen, or nothing if there is no alert. */
export const ScreenAlert = ({showModal, title, msg, onOk}: AlertState & {onOk: () => void}) =>
  showModal && <AlertMessage modalVisible titulo={title || 'ATENÇÃO'} mensagem={msg} onPress={onOk} />;

interface ScreenQuestionProps extends QuestionState {
  onAnswer: (action?: () => void) => void;
}

/** Shows the question that a screen asks the student, or nothing if there is no question. */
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
