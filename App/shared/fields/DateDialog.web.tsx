import dayjs from 'dayjs';
import {DatePickerModal, pt, registerTranslation} from 'react-native-paper-dates';

import {instantOf, wallClock} from '../../core/dates/saoPaulo';
import type {DateDialogProps} from './DateDialog';

registerTranslation('pt', pt);

/** The dialog knows days of the browser's own zone only. */
const localDay = (date: Date) => dayjs(wallClock(date).format('YYYY-MM-DD')).toDate();

export function DateDialog({value, onPick, onDismiss, minimumDate, maximumDate}: DateDialogProps) {
  return (
    <DatePickerModal
      visible
      mode="single"
      locale="pt"
      date={localDay(value)}
      validRange={{
        startDate: minimumDate && localDay(minimumDate),
        endDate: maximumDate && localDay(maximumDate),
      }}
      onConfirm={({date}) =>
        date ? onPick(new Date(instantOf(dayjs(date).format('YYYY-MM-DD')))) : onDismiss()
      }
      onDismiss={onDismiss}
    />
  );
}
