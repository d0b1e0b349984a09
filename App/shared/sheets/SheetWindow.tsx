/*
 * Draws the window of a sheet: a panel at the lower edge, a backdrop behind it and an optional
 * overlay in front. A drag on the handle, a tap on the backdrop and the window's back action all
 * lead to the same onDismiss, and useSheetMotion supplies the gesture and the animated styles.
 * Nothing is hidden here directly: the owner has to answer onDismiss by setting closing, which
 * starts the way out, stops touches and tells the content through SheetWindowOpen that the sheet
 * is no longer open.
 */
import {type ReactNode, useContext} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {Pressable, StyleSheet, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {HeldPane, HoldContext} from '@/core/touch/HoldArea';
import {Colors} from '@/theme/Colors';
import {ErrorBoundary} from '../screens/ErrorBoundary';
import {overlayBackdrop, OverlayWindow} from './OverlayWindow';
import {SheetWindowOpen} from './SheetWindowOpen';
import {type SheetAnimation, useSheetMotion} from './useSheetMotion';

export interface SheetLook {
  children: ReactNode;
  /**
   * Drawn in front of the panel and ends above the bottom inset. It takes no touches, so nothing
   * in it can be pressed.
   */
  overlay?: ReactNode;
  /**
   * Also decides whether the handle is shown, because the gesture is attached to the handle alone.
   */
  closeOnDragDown?: boolean;
  /**
   * If false, the backdrop is still drawn but has nothing to press. Back calls onDismiss
   * regardless of this and closeOnDragDown.
   */
  closeOnPressOutside?: boolean;
  animationType?: SheetAnimation;
  containerStyle?: StyleProp<ViewStyle>;
}

interface SheetWindowProps extends SheetLook {
  /**
   * The owner must keep the component mounted while this is true, or the way out would be cut
   * short.
   */
  closing: boolean;
  onDismiss: () => void;
}

export function SheetWindow({
  children,
  overlay,
  closing,
  onDismiss,
  closeOnDragDown = true,
  closeOnPressOutside = true,
  animationType = 'slide',
  containerStyle,
}: SheetWindowProps) {
  const bars = useSafeareaService();
  // The panel's animated style is placed after containerStyle, so that a transform given there
  // can't undo the slide.
  const {drag, panel, backdrop, onLayout} = useSheetMotion({animationType, closing, onDismiss});

  return (
    <OverlayWindow hasOwnPane onBack={onDismiss}>
      <View style={[styles.window, {paddingTop: bars.top}]} pointerEvents={closing ? 'none' : 'auto'}>
        <Animated.View onLayout={onLayout} style={[styles.panel, containerStyle, panel]}>
          {closeOnDragDown && (
            <GestureDetector gesture={drag}>
              <View testID="sheet-handle" style={styles.handleArea}>
                <View style={styles.handle} />
              </View>
            </GestureDetector>
          )}
          <SheetWindowOpen value={!closing}>
            <ErrorBoundary>{children}</ErrorBoundary>
          </SheetWindowOpen>
          <View style={{height: bars.bottom}} />
          <HeldPane />
        </Animated.View>
        <Animated.View style={[styles.backdrop, backdrop]}>
          {closeOnPressOutside && <Backdrop onPress={onDismiss} />}
        </Animated.View>
        <View pointerEvents="none" style={[styles.overlay, {bottom: bars.bottom}]}>
          {overlay}
        </View>
      </View>
    </OverlayWindow>
  );
}

function Backdrop({onPress}: {onPress: () => void}) {
  // While isShut is true, a tap does not dismiss the sheet, although the backdrop stays visible.
  const {isShut} = useContext(HoldContext);
  return (
    <Pressable
      role="button"
      aria-label="Dispensar"
      // The screen reader TalkBack would read this area first. Its users close the sheet with the back gesture.
      importantForAccessibility="no"
      disabled={isShut}
      onPress={onPress}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  window: {flex: 1, justifyContent: 'flex-end'},
  // Narrower than a tablet, so that the student's hands can reach all of it.
  panel: {flexShrink: 1, alignSelf: 'center', width: '100%', maxWidth: 640, overflow: 'hidden'},
  overlay: {position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1},
  handleArea: {alignItems: 'center', paddingVertical: 14},
  handle: {width: 32, height: 4, borderRadius: 2, backgroundColor: Colors.silverChalice2},
  // Behind the panel, but rendered after it, so that the Tab key reaches the panel's content first.
  backdrop: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: -1,
    backgroundColor: overlayBackdrop,
  },
});
