import {dialog} from '../dialog';
import type {Rationale} from './permissionTypes';

/** Shows the explanation; false when the person turns the question down. */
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
