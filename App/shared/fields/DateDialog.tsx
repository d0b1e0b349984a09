import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {useEffect, useEffectEvent} from 'react';

import {noon} from './calendarDay';

export interface DateDialogOptions {
  minimumDate?: Date;
  maximumDate?: Date;
}

export interface DateDialogProps extends DateDialogOptions {
  /** Opens on the day that it is in São Paulo at this moment. */
  value: Date;
  /** Some moment of the chosen day in São Paulo. */
  onPick: (date: Date) => void;
  onDismiss: () => void;
}

/** The phone's own date dialog, open as long as this is drawn. */
export function DateDialog({value, onPick, onDismiss, ...options}: DateDialogProps) {
  const open = useEffectEvent((isDrawn: () => boolean) =>
    DateTimePickerAndroid.open({
      ...options,
      // The phone may know the zone an hour wrong; at noon that changes no day.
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
