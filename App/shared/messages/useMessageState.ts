import {type RefObject, useCallback, useRef, useState} from 'react';

import {scene} from '@/core/platform/scene';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import type {MensagemModal} from './useSharedMensagemModalProvider';

export type SheetRef = RefObject<BottomSheetRef | null>;

/** How many milliseconds after `setMensagem` the message opens. */
export const MESSAGE_DELAY = 1000;
const NO_MESSAGE: MensagemModal = {flExibir: false};

/**
 * The state of the app's messages. There is only one message at a time, and only one open sheet that shows it.
 *
 * 1. `setMensagem` and `notify` set a message. If another message is open, it closes.
 * 2. Touches are blocked until the new message opens, `MESSAGE_DELAY` later.
 * 3. The message opens in the app's own message sheet. With `flBottomSheet` it opens within the topmost open bottom
 *    sheet, if there is one.
 * 4. A press on one of its buttons removes the message and runs the button's action. If the student drags the message
 *    down or taps outside it, `onClose` runs.
 */
export function useMessageState() {
  const [mensagem, setRecord] = useState(NO_MESSAGE);
  const [shownMessage, setShownMessage] = useState(NO_MESSAGE);
  const current = useRef(NO_MESSAGE);
  const app: SheetRef = useRef(null);
  // The message sheets within the open bottom sheets. The last one is in the topmost bottom sheet.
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
      // Blocks touches until the message opens. The student can't know before that whether the pressed button has
      // worked, and would press it again. That could undo the action.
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

  /**
   * Adds the message sheet of an open bottom sheet. The returned function removes it again, together with the message
   * that it shows.
   */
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
