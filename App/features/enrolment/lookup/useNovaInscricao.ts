/*
 * Leads the applicant to a new enrolment, on the website or in the app, as a flag from the server
 * decides. The flag is requested only after the enrolment login has succeeded.
 */
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {replace, reset} from '@/core/navigation/navigate';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {realizarLoginCaptacao} from '@/features/login/public/realizarLoginCaptacao';
import {buscarFlagsPorCodigo} from '@/shared/access/servicos';

const ORIGEM = '/?utm_source=optimize&utm_medium=outros&utm_campaign=APP_NORVEL_INSCRICAO';

export function useNovaInscricao() {
  const isOnTop = useOnTop();
  const {send, flEnviando} = useSend(async () => {
    if (!(await realizarLoginCaptacao()) || !isOnTop()) return undefined;
    const {ok, data} = await buscarFlagsPorCodigo('CAPTACAO_INSCRICAO_WEB');
    return ok ? data?.entity : undefined;
  });

  return {
    flRedirecionandoParaInscricao: flEnviando,
    onAbrirPaginaInscricao: async () => {
      // The answer has three values: true opens the website, false the form in the app, and
      // undefined, as after a failed login or request, changes nothing. A plain `!flNoSite` would
      // therefore open the form after a failure.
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
