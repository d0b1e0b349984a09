import {useContext, useEffect, useRef} from 'react';

import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {SheetWindowOpen} from '../sheets/SheetWindowOpen';
import {MessageSheet, type MessageSheetProps} from './MessageSheet';
import type {SheetRef} from './useMessageState';

interface MessageSheetCopyProps extends MessageSheetProps {
  register: (copy: SheetRef) => () => void;
}

/** A message sheet within a bottom sheet. While the bottom sheet is open, messages with `flBottomSheet` open here. */
export function MessageSheetCopy({register, ...props}: MessageSheetCopyProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const bottomSheetOpen = useContext(SheetWindowOpen);
  useEffect(() => (bottomSheetOpen ? register(sheet) : undefined), [bottomSheetOpen, register]);

  return <MessageSheet ref={sheet} {...props} />;
}
