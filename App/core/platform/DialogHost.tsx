import {useSyncExternalStore} from 'react';
import {Modal, Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {Button, Text, useTheme} from 'react-native-paper';

import type {DialogButton} from './dialog';
import {dialogQueue} from './dialogQueue';

/** Draws the app's own dialogs. On Android the queue stays empty: the phone draws its own. */
export function DialogHost() {
  const dialog = useSyncExternalStore(dialogQueue.subscribe, dialogQueue.current);
  const {colors} = useTheme();
  if (!dialog) return null;

  const close = (action?: () => void) => {
    dialogQueue.remove(dialog);
    action?.();
  };
  const dismiss = () => {
    if (dialog.cancelable) close(dialog.onDismiss);
  };
  const buttonColor = ({style}: DialogButton) => (style === 'destructive' ? colors.error : colors.primary);

  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.screen}>
        <Pressable
          style={[StyleSheet.absoluteFill, {backgroundColor: colors.backdrop}]}
          onPress={dismiss}
          aria-hidden
          tabIndex={-1}
        />
        <View
          role="alertdialog"
          aria-modal
          aria-label={dialog.title}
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
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24},
  dialog: {width: '100%', maxWidth: 400, maxHeight: '90%', borderRadius: 28, padding: 24, gap: 16},
  message: {flexGrow: 0, flexShrink: 1},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8},
  button: {minHeight: 48},
});
