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
  /** Runs at once, and only when the student drags the sheet down, taps outside it or goes back. */
  onDismiss?: () => void;
  /** Runs after every closing, whoever asked for it. */
  onClose?: () => void;
}

/**
 * A sheet that rises over everything drawn so far. Its content exists only while it is open. Another screen that opens
 * closes it: the phone would keep its window above that one.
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
