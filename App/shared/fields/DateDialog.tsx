import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';

import {noon} from './calendarDay';

export interface DateDialogOptions {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialogProps extends DateDialogOptions {
  /** The dialog opens with the day on which this moment falls in São Paulo. */
  value: Date;
  /** Called when the student has selected a day. `date` is a moment that falls on this day in São Paulo. */
  onPick: (date: Date) => void;
  onDismiss: () => void;
}

/** The phone's date dialog. It is open as long as this component is mounted. */
export function DateDialog({value, onPick, onDismiss, ...options}: DateDialogProps) {
  const open = useEffectEvent((isDrawn: () => boolean) =>
    DateTimePickerAndroid.open({
      ...options,
      // Noon, because some phones calculate São Paulo's time an hour wrong. At noon an hour doesn't change the day.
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
