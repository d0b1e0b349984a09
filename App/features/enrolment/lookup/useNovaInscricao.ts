import {atMost} from '@/core/basics/atMost';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {replace, reset} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {realizarLoginCaptacao} from '@/features/login/public/realizarLoginCaptacao';
import {buscarFlagsPorCodigo} from '@/shared/access/servicos';

const ORIGEM = '/?utm_source=optimize&utm_medium=outros&utm_campaign=APP_NORVEL_INSCRICAO';

const ESPERA_MS = 10_000;

export function useNovaInscricao() {
  const isOnTop = useOnTop();
  const lerChave = async () => {
    if (!(await realizarLoginCaptacao()) || !isOnTop()) return undefined;
    const {ok, data} = await buscarFlagsPorCodigo('CAPTACAO_INSCRICAO_WEB');
    return ok ? data?.entity : undefined;
  };
  const {send, flEnviando} = useSend(() => atMost(ESPERA_MS, lerChave()));

  return {
    flRedirecionandoParaInscricao: flEnviando,
    onAbrirPaginaInscricao: async () => {
      const flNoSite = await send();
      if (!isOnTop()) return;
      if (flNoSite === true) {
        void links.open(EnvironmentConfig.baseURLInscricoes + ORIGEM);
        reset('LoginScreen');
      }
      if (flNoSite === false)
        replace('CaptacaoInscricaoWrapperScreen', {screen: 'CaptacaoInscricaoFormularioMeusDadosScreen'});
    },
  };
}
