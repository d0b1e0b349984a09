/*
 * Closes the exam screen with a message, and only once: the end of the time, the student and a
 * refusal may all ask for it, and the first call wins.
 */
import {useRef} from 'react';

import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {dialog} from '@/core/platform/dialog';

type Navigation = ScreenProps<'AvaliacaoDigitalScreen'>['navigation'];

export function useSaidaDaProva(navigation: Navigation, flSimulado: boolean) {
  const saiu = useRef(false);
  const sair = useWhenOnTop((titulo: string, texto: string, flVoltar: boolean) => {
    dialog.alert(titulo, texto);
    if (flVoltar) navigation.goBack();
    else navigation.replace('AgendamentoAvaliacaoDigitalScreen');
  });
  const sairUmaVez = (titulo: string, texto: string, flVoltar: boolean) => {
    if (saiu.current) return;
    // Set before `sair`, which may have to wait for the screen to be on top. `isAberta` gives
    // false from here on.
    saiu.current = true;
    announceSave();
    sair(titulo, texto, flVoltar);
  };
  return {
    isAberta: () => !saiu.current,
    // A mock exam goes back, while another exam is replaced by the schedule and so leaves the
    // history.
    encerrar: (titulo: string, texto: string) => sairUmaVez(titulo, texto, flSimulado),
    recusar: (titulo: string, texto: string) => sairUmaVez(titulo, texto, true),
  };
}

export type SaidaDaProva = ReturnType<typeof useSaidaDaProva>;
