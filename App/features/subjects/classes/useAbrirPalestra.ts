import {useOnTop} from '@/core/hooks/useOnTop';
import {dialog} from '@/core/platform/dialog';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useGerenciadorLinkAulaService} from '@/features/player/public/useGerenciadorLinkAulaService';
import {openAddress} from '@/shared/files/openAddress';
import {enderecoWebClass} from './enderecoWebClass';
import type {LinhaAula} from './LinhaAula';

export function useAbrirPalestra() {
  const {cdUsuario = ''} = useGlobalContextService();
  const {definirTemplateAulasSobDemanda} = useGerenciadorLinkAulaService();
  const isOnTop = useOnTop();

  return async ({cdAula, dados}: LinhaAula) => {
    if (dados.cdTipo !== 'SOB_DEMANDA') return;
    const isCurrent = captureSession();
    const links = await definirTemplateAulasSobDemanda(dados.aula.status?.valor, cdAula);
    if (!isCurrent() || !isOnTop()) return;
    if (!links) {
      dialog.alert('Erro.', 'Ocorreu um erro ao tentar carregar a aula, por favor, tente novamente.');
      return;
    }
    const {dsLinkAtivo} = links;
    await openAddress(
      dsLinkAtivo?.includes('youtube')
        ? dsLinkAtivo
        : enderecoWebClass(cdAula, cdUsuario, dados.aula.tipoTransmissao),
    );
  };
}
