/*
 * Renders a form's send button, with an optional text above it that says what is still missing,
 * and an optional other button before it in the same row. The remaining props go to
 * `SharedButtonComponent` unchanged.
 */
import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {FieldRow} from '../fields/FieldRow';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {SharedButtonComponent} from './SharedButtonComponent';

interface Props extends ComponentProps<typeof SharedButtonComponent> {
  missingText?: string;
  otherButton?: ReactNode;
}

export function FormButton({missingText, otherButton, disabled, ...button}: Props) {
  // Only `undefined` leaves the button free to press, so a caller with nothing missing leaves
  // `missingText` out. The caller's own `disabled` still holds beside it.
  const sendButton = <SharedButtonComponent {...button} disabled={disabled || missingText !== undefined} />;
  return (
    <View style={styles.content}>
      {missingText && (
        <SharedTextoCaptionComponent textAlign="center">{missingText}</SharedTextoCaptionComponent>
      )}
      {otherButton ? (
        <FieldRow rowGap={10}>
          {otherButton}
          {sendButton}
        </FieldRow>
      ) : (
        sendButton
      )}
    </View>
  );
}

const styles = StyleSheet.create({content: {gap: 6}});
