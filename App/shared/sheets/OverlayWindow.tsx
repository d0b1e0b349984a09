import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Modal, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {backButton} from '@/core/platform/back/backButton';
import {Appeared} from '@/core/touch/Appeared';
import {HeldPane, HoldArea} from '@/core/touch/HoldArea';
import {SecondTapPane} from '@/core/touch/SecondTapPane';
import {Colors} from '@/theme/Colors';
import {ContainerTema} from '@/theme/ContainerTema';
import {InWindow} from './InWindow';

interface OverlayWindowProps {
  children: ReactNode;
  /**
   * Called when the student presses the phone's back button. If it is missing, the back button does nothing while
   * this window is open.
   */
  onBack?: () => void;
  /** How the whole window appears and disappears. Use "none" if the content has an animation of its own. */
  animationType?: 'none' | 'fade';
  /**
   * Whether the content itself renders `HeldPane`, which blocks touches, for instance while a form is being sent. The
   * content can then leave a part of the window usable. By default `HeldPane` covers the whole window.
   */
  hasOwnPane?: boolean;
}

/**
 * The colour that dims the screen behind a window. An `OverlayWindow` is transparent, so its content has to draw a
 * background in this colour.
 */
export const overlayBackdrop = Colors.blackOpacity50;

/**
 * A window above everything that was rendered before it: screens as well as open sheets. Sheets, cards and enlarged
 * pictures open in such a window.
 *
 * 1. The content keeps the React contexts of the place that renders the window.
 * 2. It ends above the keyboard.
 * 3. It reaches behind the phone's status and navigation bars. `useSafeareaService` tells how far texts and buttons
 *    must stay away from them.
 */
export function OverlayWindow({children, onBack, animationType, hasOwnPane}: OverlayWindowProps) {
  const {bottom} = useSafeareaService();
  useHoldBack(() => {
    onBack?.();
    return true;
  }, true);
  return (
    // The phone reports its back button only to the topmost window. `backButton.press` passes it on to what was
    // opened last within that window.
    <Modal transparent animationType={animationType} onRequestClose={() => void backButton.press()}>
      <GestureHandlerRootView style={styles.fill}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
          <ContainerTema>
            <InWindow value>
              <HoldArea>
                {children}
                {!hasOwnPane && <HeldPane />}
              </HoldArea>
            </InWindow>
          </ContainerTema>
          <Appeared />
          <SecondTapPane />
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
