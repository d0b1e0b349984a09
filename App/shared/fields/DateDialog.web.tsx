/*
 * Shows a modal dialog for a single day, open for as long as it is mounted. Days are given to it
 * as local midnights, and a confirmed date goes back through its "YYYY-MM-DD" text, so only the
 * calendar day counts and the browser's time zone drops out.
 */
import dayjs from 'dayjs';
import {type MD3Theme, ThemeProvider, useTheme} from 'react-native-paper';
import {DatePickerModal, pt, registerTranslation} from 'react-native-paper-dates';

import {instantOf, wallClock} from '@/core/dates/saoPaulo';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import type {DateDialogProps} from './DateDialog';

// Has to run before the dialog is drawn with the locale "pt", hence at module level.
registerTranslation('pt', pt);

/** Midnight in the browser's time zone, because the dialog knows no other one. */
const localDay = (date: Date) => dayjs(wallClock(date).format('YYYY-MM-DD')).toDate();

export function DateDialog({value, onPick, onDismiss, minimumDate, maximumDate}: DateDialogProps) {
  const {colors} = useTemaService();
  // The dialog uses `primary` for texts and marks, which can't be read on a dark background.
  const dark = colors.isDarkMode && {primary: colors.onSurface, onPrimary: colors.primary};
  // Merged over the current theme for this dialog alone. In the light appearance `dark` is false
  // and spreads nothing, so `primary` stays as it is.
  const theme = useTheme<MD3Theme>({
    colors: {
      ...dark,
      onSurfaceVariant: colors.onSurface,
      elevation: {level3: colors.surface},
      backdrop: Colors.blackOpacity50,
    },
  });
  // Confirming without a date counts as dismissing.
  return (
    <ThemeProvider theme={theme}>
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
    </ThemeProvider>
  );
}
