import {useRef} from 'react';

import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {dialog} from '@/core/platform/dialog';

type Navigation = ScreenProps<'AvaliacaoDigitalScreen'>['navigation'];

/**
 * The ways in which the app leads the student out of an exam, each with a message. Only the first call has an effect.
 * If another screen covers the exam, the message and the change of screen wait until the student is back.
 */
export function useSaidaDaProva(navigation: Navigation, flSimulado: boolean) {
  const saiu = useRef(false);
  const sair = useWhenOnTop((titulo: string, texto: string, flVoltar: boolean) => {
    dialog.alert(titulo, texto);
    if (flVoltar) navigation.goBack();
    else navigation.replace('AgendamentoAvaliacaoDigitalScreen');
  });
  const sairUmaVez = (titulo: string, texto: string, flVoltar: boolean) => {
    if (saiu.current) return;
    saiu.current = true;
    // Makes the lists of exams reload now and once more two seconds later. They come from another system, which
    // learns of the end of an exam with a delay.
    announceSave();
    sair(titulo, texto, flVoltar);
  };
  return {
    isAberta: () => !saiu.current,
    encerrar: (titulo: string, texto: string) => sairUmaVez(titulo, texto, flSimulado),
    recusar: (titulo: string, texto: string) => sairUmaVez(titulo, texto, true),
  };
}

export type SaidaDaProva = ReturnType<typeof useSaidaDaProva>;
