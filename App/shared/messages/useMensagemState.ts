import {type RefObject, useCallback, useRef, useState} from 'react';

import {scene} from '../../core/touch/scene';
import type {BottomSheetRef} from '../sheets/BottomSheetModal';
import type {MensagemModal} from './useSharedMensagemModalProvider';

export type SheetRef = RefObject<BottomSheetRef | null>;

/** Milliseconds from setting a message until it opens. */
export const ESPERA_DA_MENSAGEM = 1000;
const VAZIA: MensagemModal = {flExibir: false};

/** The rules of who is shown when: one record, and at most one open sheet that shows it. */
export function useMensagemState() {
  const [mensagem, setRecord] = useState(VAZIA);
  const [exibida, setExibida] = useState(VAZIA);
  const atual = useRef(VAZIA);
  const app: SheetRef = useRef(null);
  // One for each open bottom sheet, the topmost last.
  const copias = useRef<SheetRef[]>([]);
  const aberta = useRef<SheetRef>(null);

  const abrir = useCallback(() => {
    scene.change({isAwaited: false});
    if (!atual.current.flExibir || aberta.current) return;
    aberta.current = (atual.current.flBottomSheet && copias.current.at(-1)) || app;
    setExibida(atual.current);
    aberta.current.current?.open();
  }, []);

  const substituir = useCallback(
    (record: MensagemModal) => {
      atual.current = record;
      setRecord(record);
      aberta.current?.current?.close();
      aberta.current = null;
      // Whoever pressed a button once more meanwhile would undo what the message tells as done.
      scene.change({isAwaited: record.flExibir === true});
      if (record.flExibir) setTimeout(abrir, ESPERA_DA_MENSAGEM);
    },
    [abrir],
  );

  const setMensagem = useCallback(
    (mudanca: MensagemModal) => substituir({...(mudanca.flExibir ? VAZIA : atual.current), ...mudanca}),
    [substituir],
  );

  const avisar = useCallback(
    (dsTitulo: string, dsMensagem?: string) =>
      setMensagem({flExibir: true, dsTitulo, dsMensagem, dsBotaoPrimario: 'Ok'}),
    [setMensagem],
  );

  const dispensar = useCallback(() => {
    const {onClose} = atual.current;
    substituir(VAZIA);
    onClose?.();
  }, [substituir]);

  /** The message leaves together with the bottom sheet that it lies on. */
  const registrarCopia = useCallback(
    (copia: SheetRef) => {
      copias.current.push(copia);
      return () => {
        copias.current = copias.current.filter(outra => outra !== copia);
        if (aberta.current === copia) substituir(VAZIA);
      };
    },
    [substituir],
  );

  return {mensagem, exibida, app, setMensagem, avisar, substituir, dispensar, registrarCopia};
}
