import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Modal, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {useSafeareaService} from '../../core/device/useSafeareaService';
import {useHoldBack} from '../../core/hooks/useHoldBack';
import {backButton} from '../../core/platform/back/backButton';
import {Appeared} from '../../core/touch/Appeared';
import {HeldPane, HoldArea} from '../../core/touch/HoldArea';
import {SecondTapPane} from '../../core/touch/SecondTapPane';
import {Colors} from '../../theme/Colors';
import {ContainerTema} from '../../theme/ContainerTema';
import {InWindow} from './InWindow';

interface OverlayWindowProps {
  children: ReactNode;
  /** The phone's back button, which otherwise does nothing here. */
  onBack?: () => void;
  /** How the whole window comes and goes; none when its content moves itself. */
  animationType?: 'none' | 'fade';
  /** The content draws `HeldPane` itself, over less than the whole window. */
  hasOwnPane?: boolean;
}

/** For whoever draws the ground behind the window's content. */
export const overlayBackdrop = Colors.blackOpacity50;

/**
 * A window of its own over all that was drawn before it, screens and open sheets alike. Its content keeps the
 * contexts of the place that draws it, ends above the keyboard and lies under the phone's own bars as well: what is
 * to be read or pressed keeps clear of them by `useSafeareaService`.
 */
export function OverlayWindow({children, onBack, animationType, hasOwnPane}: OverlayWindowProps) {
  const {bottom} = useSafeareaService();
  useHoldBack(() => {
    onBack?.();
    return true;
  }, true);
  return (
    // The phone tells its topmost window alone; whatever is open within that one is asked first.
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
