/*
 * Offers a message sheet to `register` for as long as the bottom sheet around it is open.
 */
import {useContext, useEffect, useRef} from 'react';

import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {SheetWindowOpen} from '../sheets/SheetWindowOpen';
import {MessageSheet, type MessageSheetProps} from './MessageSheet';
import type {SheetRef} from './useMessageState';

interface MessageSheetCopyProps extends MessageSheetProps {
  register: (copy: SheetRef) => () => void;
}

export function MessageSheetCopy({register, ...props}: MessageSheetCopyProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const bottomSheetOpen = useContext(SheetWindowOpen);
  // The function that `register` returns becomes the effect's cleanup, so the copy is withdrawn on
  // closing and on unmounting. A `register` that changed at each render would withdraw it each
  // time.
  useEffect(() => (bottomSheetOpen ? register(sheet) : undefined), [bottomSheetOpen, register]);

  return <MessageSheet ref={sheet} {...props} />;
}
