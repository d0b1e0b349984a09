/*
 * Keeps one message record and opens it after a delay in one sheet. `setMensagem`, `notify` and
 * `dismiss` end in `replace`, which stores the record, closes the open sheet and starts the timer
 * for `open`. The refs hold what timers and callbacks must read at once, the states what is
 * rendered.
 */
import {type RefObject, useCallback, useRef, useState} from 'react';

import {scene} from '@/core/platform/scene';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import type {MensagemModal} from './useSharedMensagemModalProvider';

export type SheetRef = RefObject<BottomSheetRef | null>;

/** In milliseconds. */
export const MESSAGE_DELAY = 1000;
const NO_MESSAGE: MensagemModal = {flExibir: false};

export function useMessageState() {
  const [mensagem, setRecord] = useState(NO_MESSAGE);
  const [shownMessage, setShownMessage] = useState(NO_MESSAGE);
  const current = useRef(NO_MESSAGE);
  const app: SheetRef = useRef(null);
  // The last one lies in the topmost bottom sheet.
  const copies = useRef<SheetRef[]>([]);
  const openSheet = useRef<SheetRef>(null);

  const open = useCallback(() => {
    scene.change({isAwaited: false});
    // Timers aren't cancelled, so each one checks the record of the moment. With messages set at 0
    // and 500 ms, the timer at 1000 opens the second and the one at 1500 finds a sheet open.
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
      // Before the message opens, the student might press the button again, which could undo the action.
      scene.change({isAwaited: record.flExibir === true});
      if (record.flExibir) setTimeout(open, MESSAGE_DELAY);
    },
    [open],
  );

  // A change to an open message, such as a new `dsMensagem`, keeps `flExibir: true`; it therefore
  // closes the sheet and opens it again after the delay.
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
    // Read before `replace` empties the record, and called after it, because `onClose` may set the
    // next message, which `replace` would wipe out.
    const {onClose} = current.current;
    replace(NO_MESSAGE);
    onClose?.();
  }, [replace]);

  const registerCopy = useCallback(
    (copy: SheetRef) => {
      copies.current.push(copy);
      return () => {
        copies.current = copies.current.filter(other => other !== copy);
        // Only a message open in this copy goes with it; one still waiting stays and finds its
        // sheet when it opens.
        if (openSheet.current === copy) replace(NO_MESSAGE);
      };
    },
    [replace],
  );

  return {mensagem, shownMessage, app, setMensagem, notify, replace, dismiss, registerCopy};
}
