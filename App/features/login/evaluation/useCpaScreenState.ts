/*
 * Sends the student to the evaluation page or, if it is closed, back home with an alert. The
 * services are refreshed first, since they decide which of the two happens. After each wait the
 * hook checks that the screen is still on top before it goes on.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {useOnTop} from '@/core/hooks/useOnTop';
import {path, raw} from '@/core/http/path';
import {reset} from '@/core/navigation/navigate';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import type {ControleServico} from '@/core/session/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {isServicoAtivo} from '@/shared/access/isServicoAtivo';
import {useServicos} from '@/shared/access/useServicos';
import {useCpaService} from './useCpaService';

const pagina = raw(`${EnvironmentConfig.baseURLWeb}/#!/cpa/validate`);

export function useCpaScreenState(cdRegra: string) {
  const {refresh} = useServicos();
  const {getParametroQuestionario} = useCpaService();
  const isOnTop = useOnTop();
  const [flMostrarCPA, setFlMostrarCPA] = useState(false);

  // An effect event sees the latest cdRegra without being a dependency, so a new render doesn't
  // start a second redirection.
  const redirecionar = useEffectEvent(async (servicos: ControleServico[] | undefined) => {
    if (!isOnTop()) return;
    if (!isServicoAtivo('EXIBIR_CPA', servicos)) {
      reset('HomeScreen');
      dialog.alert(
        'Indisponibilidade',
        'A CPA está fora do período no momento, por favor, tente novamente mais tarde.',
      );
      return;
    }

    setFlMostrarCPA(true);
    const {ok, data} = await getParametroQuestionario(cdRegra);
    // The student may have left while the voucher was loading, and must not be sent to the browser
    // and then home.
    if (!isOnTop()) return;
    // A voucher abc gives the page's address followed by /abc. If path refuses the value, the page
    // opens without a voucher.
    const comVoucher = path`${pagina}/${ok ? data?.cdVoucher : undefined}`;
    void links.open(comVoucher.refused ? pagina.text : comVoucher.text);
    reset('HomeScreen');
  });
  useEffect(() => {
    void refresh().then(({data}) => redirecionar(data));
  }, [refresh]);

  return {flMostrarCPA};
}
