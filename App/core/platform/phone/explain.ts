/*
 * Shows a rationale in a dialog and turns the student's choice into a promise: true for the
 * positive button, false for the negative one or when the dialog is dismissed.
 */
import {dialog} from '../dialog';
import type {Rationale} from './permissionTypes';

export const explain = ({title, message, buttonNegative, buttonPositive}: Rationale): Promise<boolean> =>
  new Promise(resolve =>
    dialog.alert(
      title,
      message,
      [
        {text: buttonNegative, style: 'cancel', onPress: () => resolve(false)},
        {text: buttonPositive, onPress: () => resolve(true)},
      ],
      {onDismiss: () => resolve(false)},
    ),
  );
