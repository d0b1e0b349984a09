/*
 * Puts a screen's own buttons in a row. They arrive as ready-made children that can't be disabled
 * from here, so a `TouchPane` is rendered after them while the screen is held.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useIsScreenHeld} from '@/core/navigation/heldScreen';
import {TouchPane} from '@/core/touch/TouchPane';

export function ScreenButtons({children}: {children: ReactNode}) {
  const isHeld = useIsScreenHeld();
  return (
    <View style={styles.buttons}>
      {children}
      {isHeld && <TouchPane />}
    </View>
  );
}

const styles = StyleSheet.create({buttons: {flexDirection: 'row', alignItems: 'center'}});
