/*
 * Sends the correction of a day through `sendOnce`, giving it a key, the request and a way to look
 * up whether the correction is already recorded.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {dataOf} from '@/core/http/dataOf';
import {sendOnce} from '@/core/http/sendOnce';
import {useEstagioService} from '../useEstagioService';
import {corpoDaCorrecao, type Correcao} from './corrigirDia';

/**
 * The editing hook names its operation with this key and the list waits for it before loading, so
 * both must build it here.
 */
export const chaveDaCorrecao = ({nrContrato}: EstagioAluno) => `correção|${nrContrato}`;

export function useCorrecao(estagio: EstagioAluno) {
  const {salvarFrequencia, wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const {cdRa, nrContrato} = estagio;

  const isCorrigida = async (id: FrequenciaEstagio['idEstagioFrequenciaAluno']) => {
    const dias = dataOf(
      await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato)),
    );
    // Gives undefined, not false, when there is no list to search.
    return dias?.some(dia => dia.idEstagioFrequenciaAluno === id && dia.flTemHistoricoAlteracoes);
  };

  // The key contains the whole body: the same values give the same key, and changing even one time
  // gives another.
  return (dia: FrequenciaEstagio, correcao: Correcao) => {
    const corpo = corpoDaCorrecao(estagio, dia, correcao);
    return sendOnce({
      key: `${chaveDaCorrecao(estagio)} ${JSON.stringify(corpo)}`,
      send: () => salvarFrequencia(corpo),
      findRecords: () => isCorrigida(dia.idEstagioFrequenciaAluno),
    });
  };
}
