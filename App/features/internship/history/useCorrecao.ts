import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {dataOf} from '../../../core/http/dataOf';
import {isDecidido} from '../../../core/http/isDecidido';
import {useSend} from '../../../core/hooks/useSend';
import {useEstagioService} from '../useEstagioService';
import {type Correcao, corpoDaCorrecao} from './corrigirDia';

/** Corrects one day at a time. It lives with the list: the form may be closed and opened again meanwhile. */
export function useCorrecao(estagio: EstagioAluno) {
  const {salvarFrequencia, wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const {cdRa, nrContrato} = estagio;

  /** A day takes only one correction: a second one would be refused. */
  const jaCorrigida = async (dia: FrequenciaEstagio) => {
    const dias = dataOf(
      await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato)),
    );
    return dias?.some(
      ({idEstagioFrequenciaAluno, flTemHistoricoAlteracoes}) =>
        flTemHistoricoAlteracoes && idEstagioFrequenciaAluno === dia.idEstagioFrequenciaAluno,
    );
  };

  const {send, flEnviando} = useSend(async (dia: FrequenciaEstagio, correcao: Correcao) => {
    const answer = await salvarFrequencia(corpoDaCorrecao(estagio, dia, correcao));
    const flCorrigida = isDecidido(answer) ? answer.ok : await jaCorrigida(dia);
    return {flCorrigida, resposta: answer.data};
  });
  return {corrigir: send, flCorrigindo: flEnviando};
}
