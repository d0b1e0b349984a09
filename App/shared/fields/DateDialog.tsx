import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';

import {noon} from './calendarDay';

export interface DateDialogOptions {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialogProps extends DateDialogOptions {
  /** Stands for its day in São Paulo, like the date that `onPick` gets. */
  value: Date;
  onPick: (date: Date) => void;
  onDismiss: () => void;
}

export function DateDialog({value, onPick, onDismiss, ...options}: DateDialogProps) {
  const open = useEffectEvent((isDrawn: () => boolean) =>
    DateTimePickerAndroid.open({
      ...options,
      // Noon, because some phones calculate São Paulo's time an hour wrong.
      value: noon(value),
      timeZoneName: 'America/Sao_Paulo',
      onValueChange: (_event, date) => isDrawn() && onPick(date),
      onDismiss: () => isDrawn() && onDismiss(),
    }),
  );
  useEffect(() => {
    let drawn = true;
    open(() => drawn);
    return () => {
      drawn = false;
      void DateTimePickerAndroid.dismiss('date');
    };
  }, []);
  return null;
}
