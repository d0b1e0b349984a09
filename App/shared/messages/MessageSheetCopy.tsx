import {useContext, useEffect, useRef} from 'react';

import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {SheetWindowOpen} from '../sheets/SheetWindowOpen';
import {MessageSheet, type MessageSheetProps} from './MessageSheet';
import type {SheetRef} from './useMessageState';

interface MessageSheetCopyProps extends MessageSheetProps {
  register: (copy: SheetRef) => () => void;
}

/** The message sheet as it lies in a bottom sheet, ready for messages as long as that one is open. */
export function MessageSheetCopy({register, ...props}: MessageSheetCopyProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const bottomSheetOpen = useContext(SheetWindowOpen);
  useEffect(() => (bottomSheetOpen ? register(sheet) : undefined), [bottomSheetOpen, register]);

  return <MessageSheet ref={sheet} {...props} />;
}
