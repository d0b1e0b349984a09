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
  /** Called when the student closes the sheet, but not when the code does. */
  onDismiss?: () => void;
  /** Called after the sheet has closed, whoever closed it. */
  onClose?: () => void;
}

export function BottomSheetModal({ref, onDismiss, onClose, ...look}: BottomSheetModalProps) {
  const {phase, opening, open, close} = useSheetPhase(onClose);
  useImperativeHandle(ref, () => ({open, close}));
  const navigation = useContext(NavigationContext);
  // The phone would otherwise show the sheet above the new screen.
  const onCovered = useEffectEvent(() => void close());
  useEffect(() => navigation?.addListener('blur', () => onCovered()), [navigation]);

  if (phase === 'closed') return null;
  const dismiss = () => {
    if (close()) onDismiss?.();
  };
  return <SheetWindow key={opening} {...look} closing={phase === 'closing'} onDismiss={dismiss} />;
}
