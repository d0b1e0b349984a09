import {type RefObject, useCallback, useRef, useState} from 'react';

import {scene} from '../../core/touch/scene';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import type {MensagemModal} from './useSharedMensagemModalProvider';

export type SheetRef = RefObject<BottomSheetRef | null>;

/** Milliseconds from setting a message until it opens. */
export const MESSAGE_DELAY = 1000;
const NO_MESSAGE: MensagemModal = {flExibir: false};

/** The rules of who is shown when: one record, and at most one open sheet that shows it. */
export function useMessageState() {
  const [mensagem, setRecord] = useState(NO_MESSAGE);
  const [shownMessage, setShownMessage] = useState(NO_MESSAGE);
  const current = useRef(NO_MESSAGE);
  const app: SheetRef = useRef(null);
  // One for each open bottom sheet, the topmost last.
  const copies = useRef<SheetRef[]>([]);
  const openSheet = useRef<SheetRef>(null);

  const open = useCallback(() => {
    scene.change({isAwaited: false});
    if (!current.current.flExibir || openSheet.current) return;
    openSheet.current = (current.current.flBottomSheet && copies.current.at(-1)) || app;
    setShownMessage(current.current);
    openSheet.current.current?.open();
  }, []);

  const replace = useCallback(
    (record: MensagemModal) => {
      current.current = record;
      setRecord(record);
      openSheet.current?.current?.close();
      openSheet.current = null;
      // Whoever pressed a button once more meanwhile would undo what the message tells as done.
      scene.change({isAwaited: record.flExibir === true});
      if (record.flExibir) setTimeout(open, MESSAGE_DELAY);
    },
    [open],
  );

  const setMensagem = useCallback(
    (change: MensagemModal) => replace({...(change.flExibir ? NO_MESSAGE : current.current), ...change}),
    [replace],
  );

  const notify = useCallback(
    (dsTitulo: string, dsMensagem?: string) =>
      setMensagem({flExibir: true, dsTitulo, dsMensagem, dsBotaoPrimario: 'Ok'}),
    [setMensagem],
  );

  const dismiss = useCallback(() => {
    const {onClose} = current.current;
    replace(NO_MESSAGE);
    onClose?.();
  }, [replace]);

  /** The message leaves together with the bottom sheet that it lies on. */
  const registerCopy = useCallback(
    (copy: SheetRef) => {
      copies.current.push(copy);
      return () => {
        copies.current = copies.current.filter(other => other !== copy);
        if (openSheet.current === copy) replace(NO_MESSAGE);
      };
    },
    [replace],
  );

  return {mensagem, shownMessage, app, setMensagem, notify, replace, dismiss, registerCopy};
}
