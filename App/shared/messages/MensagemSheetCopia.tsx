import {useContext, useEffect, useRef} from 'react';

import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import {SheetWindowOpen} from '../sheets/SheetWindowOpen';
import {MensagemSheet, type MensagemSheetProps} from './MensagemSheet';
import type {SheetRef} from './useMensagemState';

interface MensagemSheetCopiaProps extends MensagemSheetProps {
  registrar: (copia: SheetRef) => () => void;
}

/** The message sheet as it lies in a bottom sheet, ready for messages as long as that one is open. */
export function MensagemSheetCopia({registrar, ...props}: MensagemSheetCopiaProps) {
  const sheet = useRef<BottomSheetRef>(null);
  const bottomSheetOpen = useContext(SheetWindowOpen);
  useEffect(() => (bottomSheetOpen ? registrar(sheet) : undefined), [bottomSheetOpen, registrar]);

  return <MensagemSheet ref={sheet} {...props} />;
}
