import {type Ref, useImperativeHandle, useState} from 'react';
import {Keyboard} from 'react-native';

import {dateUtil} from '@/core/dates/dateUtil';
import type {Instant} from '@/core/dates/saoPaulo';
import {Colors} from '@/theme/Colors';
import {noon, toDate} from './calendarDay';
import {DateDialog, type DateDialogOptions} from './DateDialog';
import {TouchableField} from './TouchableField';

interface DatePickerHandle {
  /** Leaves the caller's `value` as it is. */
  clean: () => void;
}

interface Props<Value extends Instant> extends DateDialogOptions {
  label?: string;
  /** "yyyy-MM-dd" and "dd/MM/yyyy" are calendar days, everything else is a moment. */
  value?: Value;
  /** Gets noon of the selected day in São Paulo, or the unchanged `value` if the student selects no day. */
  onDateChange: (date: Date | Value | undefined) => void;
  ref?: Ref<DatePickerHandle>;
}

/** Two `Date` objects are never equal, even if they have the same time. */
const identity = (value: Instant) => (value instanceof Date ? value.getTime() : value);

export function DatePicker<Value extends Instant>({
  label,
  value,
  onDateChange,
  ref,
  ...options
}: Props<Value>) {
  const [shown, setShown] = useState({value, date: toDate(value)});
  const [open, setOpen] = useState(false);
  const show = (date: Date | null) => setShown({value, date});
  if (!Object.is(identity(shown.value), identity(value))) show(toDate(value));
  useImperativeHandle(ref, () => ({clean: () => show(null)}));

  const answer = (date: Date | null, given: Date | Value | undefined) => {
    show(date);
    setOpen(false);
    onDateChange(given);
    Keyboard.dismiss();
  };

  return (
    <>
      <TouchableField
        mode="outlined"
        label={label}
        placeholder="Selecione uma data"
        placeholderTextColor={shown.date ? Colors.kashmirBlue : Colors.iron}
        value={dateUtil().ddmmyy(shown.date)}
        onPress={() => setOpen(true)}
        expanded={open}
        icon="calendar"
      />
      {open && (
        <DateDialog
          {...options}
          value={shown.date ?? new Date()}
          onPick={date => answer(noon(date), noon(date))}
          onDismiss={() => answer(toDate(value), value)}
        />
      )}
    </>
  );
}
