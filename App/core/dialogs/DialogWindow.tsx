/*
 * Draws one queued dialog over a dimmed screen. Its buttons, the scrim and the back key all end in
 * `close`, which takes the dialog out of the queue so that the next one can follow. The scrim and
 * the back key go through `dismiss` first, which respects `cancelable`.
 */
import {Modal, Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Button, Text, useTheme} from 'react-native-paper';

import {useHoldBack} from '../hooks/useHoldBack';
import type {DialogButton} from '../platform/dialog';
import {dialogQueue, type QueuedDialog} from '../platform/dialogQueue';
import {Appeared} from '../touch/Appeared';
import {SecondTapPane} from '../touch/SecondTapPane';

interface DialogWindowProps {
  dialog: QueuedDialog;
}

export function DialogWindow({dialog}: DialogWindowProps) {
  const {colors} = useTheme();

  // Removes the dialog before the action runs, so it is gone even if the action throws, and a
  // dialog opened by the action finds the queue already moved on.
  const close = (action?: () => void) => {
    dialogQueue.remove(dialog);
    action?.();
  };
  // A dialog that isn't cancelable stays until one of its buttons is pressed.
  const dismiss = () => {
    if (dialog.cancelable) close(dialog.onDismiss);
  };
  useHoldBack(() => {
    dismiss();
    // True even when `dismiss` did nothing, so a dialog that must be answered doesn't let the
    // event through.
    return true;
  }, true);

  const buttonColor = ({style}: DialogButton) => (style === 'destructive' ? colors.error : colors.onSurface);

  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.screen}>
        <View
          role="alertdialog"
          aria-modal
          aria-label={[dialog.title, dialog.message].filter(Boolean).join('. ')}
          style={[styles.dialog, {backgroundColor: colors.surface}]}>
          <Text variant="headlineSmall" role="heading">
            {dialog.title}
          </Text>
          {dialog.message ? (
            <ScrollView style={styles.message}>
              <Text variant="bodyMedium">{dialog.message}</Text>
            </ScrollView>
          ) : null}
          <View style={styles.buttons}>
            {dialog.buttons.map((button, position) => (
              <Button
                key={position}
                textColor={buttonColor(button)}
                onPress={() => close(button.onPress)}
                contentStyle={styles.button}>
                {button.text}
              </Button>
            ))}
          </View>
        </View>
        {/* After the dialog, because `Modal` focuses the first element that can have the focus. */}
        <Pressable
          style={[StyleSheet.absoluteFill, styles.scrim, {backgroundColor: colors.scrim}]}
          onPress={dismiss}
          aria-hidden
          tabIndex={-1}
        />
        <Appeared />
        <SecondTapPane />
      </View>
    </Modal>
  );
}

/**
 * The scrim follows the dialog in the tree and fills the screen, so `zIndex` has to lift the
 * dialog above it. A long message shrinks and scrolls, which keeps the buttons within the 90%
 * height.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  dialog: {width: '100%', maxWidth: 400, maxHeight: '90%', borderRadius: 28, padding: 24, gap: 16, zIndex: 1},
  scrim: {opacity: 0.4},
  message: {flexGrow: 0, flexShrink: 1},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8},
  button: {minHeight: 48},
});
