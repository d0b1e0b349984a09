import {NavigationContext} from '@react-navigation/native';
import {type Ref, useContext, useEffect, useEffectEvent, useImperativeHandle} from 'react';

import {type SheetLook, SheetWindow} from './SheetWindow';
import {useSheetPhase} from './useSheetPhase';

export interface BottomSheetRef {
  open: () => void;
  close: () => void;
}

interface BottomSheetModalProps extends SheetLook {
  ref?: Ref<BottomSheetRef>;
  /**
   * Called as soon as the student closes the sheet: by dragging it down, by tapping outside it or by going back. Not
   * called if the code closes it.
   */
  onDismiss?: () => void;
  /** Called whenever the sheet has closed, whether the student or the code closed it. */
  onClose?: () => void;
}

/**
 * A sheet that slides up over the screen and over everything that is already open above it. All sheets of the app are
 * built on this component.
 *
 * 1. `open` and `close` of its ref open and close the sheet. The student can close it, too.
 * 2. The content is mounted only while the sheet is open, so it starts anew each time.
 * 3. When another screen opens, the sheet closes. Otherwise the phone would show it above the new screen.
 */
export function BottomSheetModal({ref, onDismiss, onClose, ...look}: BottomSheetModalProps) {
  const {phase, opening, open, close} = useSheetPhase(onClose);
  useImperativeHandle(ref, () => ({open, close}));
  const navigation = useContext(NavigationContext);
  const onCovered = useEffectEvent(() => void close());
  useEffect(() => navigation?.addListener('blur', () => onCovered()), [navigation]);

  if (phase === 'closed') return null;
  const dismiss = () => {
    if (close()) onDismiss?.();
  };
  return <SheetWindow key={opening} {...look} closing={phase === 'closing'} onDismiss={dismiss} />;
}
