import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {operations} from '@/core/hooks/operations';
import {useSend} from '@/core/hooks/useSend';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {useEstagioService} from '../useEstagioService';
import {corpoDaCorrecao, type Correcao} from './corrigirDia';

export const chaveDaCorrecao = ({nrContrato}: EstagioAluno) => `correção|${nrContrato}`;

/**
 * Sends the student's corrections of recorded internship days, one at a time. Call this hook in the component that
 * lists the days, and not in the form for a correction. The form unmounts when the student closes it, and the app
 * would then forget that a request is still running.
 */
export function useCorrecao(estagio: EstagioAluno) {
  const {salvarFrequencia, wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const {cdRa, nrContrato} = estagio;

  const isCorrigida = async (id: FrequenciaEstagio['idEstagioFrequenciaAluno']) => {
    const dias = dataOf(
      await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato)),
    );
    return dias?.some(dia => dia.idEstagioFrequenciaAluno === id && dia.flTemHistoricoAlteracoes);
  };

  const {send, flEnviando} = useSend((dia: FrequenciaEstagio, correcao: Correcao) => {
    const corpo = corpoDaCorrecao(estagio, dia, correcao);
    const chave = chaveDaCorrecao(estagio);
    const correcaoUnica = () =>
      sendOnce({
        key: `${chave} ${JSON.stringify(corpo)}`,
        send: () => salvarFrequencia(corpo),
        findRecords: () => isCorrigida(dia.idEstagioFrequenciaAluno),
      });
    return operations.join(chave, correcaoUnica);
  });
  return {corrigir: send, flCorrigindo: flEnviando};
}
