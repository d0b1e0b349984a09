import {useMemo, useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {rascunhoDe} from '../../../core/session/rascunhoDe';
import {useRetomada} from '../../../core/session/useRetomada';
import type {TextoDigitado} from '../../../shared/fields/useTextoDoCampo';

/**
 * The student's description of the day's activities. The phone keeps what the student has typed until it has been
 * sent.
 */
export function useAtividadesDigitadas({idEstagioFrequenciaAluno}: FrequenciaEstagio) {
  const {cdUsuario} = useGlobalContextService();
  const rascunho = useMemo(
    () => rascunhoDe<TextoDigitado>('atividadesDigitadas', cdUsuario, idEstagioFrequenciaAluno),
    [cdUsuario, idEstagioFrequenciaAluno],
  );
  /** Absent as long as nothing was typed. */
  const [dsAtividades, setDsAtividades] = useState<string>();
  useRetomada(rascunho, digitado => setDsAtividades(atual => atual ?? digitado?.dsTexto));

  return {
    dsAtividades,
    setDsAtividades(dsTexto: string) {
      setDsAtividades(dsTexto);
      rascunho.gravar({dsTexto});
    },
    onEnviadas: rascunho.esquecer,
  };
}
