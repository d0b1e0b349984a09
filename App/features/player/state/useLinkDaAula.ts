/*
 * Gives the two actions for a class's link: copying it and opening it in the browser. Both read
 * the class at the moment of the tap, report an event and tell the student if there is nothing to
 * work with.
 */
import type {RefObject} from 'react';

import {dialog} from '@/core/platform/dialog';
import {clipboard} from '@/core/platform/phone/clipboard';
import {openAddress} from '@/shared/files/openAddress';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import type {AulaEmVigor} from './criarAulaEmVigor';
import {enderecoDeDownload} from './enderecoDeDownload';
import {eventosDoPlayer} from './eventosDoPlayer';

const {mostrar, getErrorConfig, getSuccessConfig} = ToastUtil;

export function useLinkDaAula(aula: AulaEmVigor, toastRef: RefObject<ToastHostRef | null>) {
  const avisarFalha = (dsTitulo: string, dsSubtitulo: string) =>
    mostrar({dsTitulo, dsSubtitulo, config: getErrorConfig, ref: toastRef});

  return {
    onCopiarLink: async () => {
      const {data, dsLinkAtivo} = aula.ler();
      if (!data || !dsLinkAtivo)
        return avisarFalha('Link não encontrado', 'Por favor, recarregue os dados e tente novamente.');
      eventosDoPlayer(data).copiouLinkDoVideo(dsLinkAtivo);
      // `write` answers whether the copy worked, so the success message waits for it.
      if (!(await clipboard.write(dsLinkAtivo)))
        return avisarFalha('Link não copiado', 'Por favor, tente novamente.');
      mostrar({dsTitulo: 'Pronto!', dsSubtitulo: 'Link copiado.', config: getSuccessConfig, ref: toastRef});
    },
    onAbrirLinkNavegador: () => {
      const {data} = aula.ler();
      // The browser gets an address derived from the class data, not `dsLinkAtivo`, so this
      // doesn't depend on the player having an active link.
      const endereco = data && enderecoDeDownload(data);
      if (!endereco) return dialog.alert('Não foi possível abrir o vídeo pelo navegador');
      eventosDoPlayer(data).abriuLinkNavegador(endereco);
      void openAddress(endereco);
    },
  };
}
