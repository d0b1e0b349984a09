/*
 * Puts a message's text and buttons into a bottom sheet, which whoever holds `ref` opens and
 * closes; the buttons answer through `setMensagem`, while the sheet itself reports through
 * `onDismiss`.
 */
import type {Ref} from 'react';
import {useWindowDimensions} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {BottomSheetModal, type BottomSheetRef} from '../sheets/BottomSheetModal';
import {SharedMensagemModalComponent} from './SharedMensagemModalComponent';
import type {MensagemModal} from './useSharedMensagemModalProvider';

export interface MessageSheetProps {
  mensagem: MensagemModal;
  setMensagem: (mensagem: MensagemModal) => void;
  onDismiss: () => void;
}

export function MessageSheet({ref, onDismiss, ...props}: MessageSheetProps & {ref: Ref<BottomSheetRef>}) {
  const {colors} = useTemaService();
  // In a window 800 points high the sheet grows to 640 at most; beyond that the message's text
  // scrolls.
  const container = {
    maxHeight: useWindowDimensions().height * 0.8,
    padding: 10,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.surface,
  };
  return (
    <BottomSheetModal ref={ref} onDismiss={onDismiss} containerStyle={container}>
      <SharedMensagemModalComponent {...props} />
    </BottomSheetModal>
  );
}
