import {useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {registrosEmCurso} from '../../../core/hooks/registrosEmCurso';
import {useSend} from '../../../core/hooks/useSend';
import {useEstagioService} from '../useEstagioService';
import {type Correcao, corpoDaCorrecao} from './corrigirDia';

export const chaveDaCorrecao = ({nrContrato}: EstagioAluno) => `correção|${nrContrato}`;

/** Corrects one day at a time. It lives with the list: the form may be closed and opened again meanwhile. */
export function useCorrecao(estagio: EstagioAluno) {
  const {salvarFrequencia, wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const {cdRa, nrContrato} = estagio;
  const [umaVez] = useState(envioUnico);

  const isCorrigida = async (id: FrequenciaEstagio['idEstagioFrequenciaAluno']) => {
    const dias = dataOf(
      await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato)),
    );
    return dias?.some(dia => dia.idEstagioFrequenciaAluno === id && dia.flTemHistoricoAlteracoes);
  };

  const {send, flEnviando} = useSend((dia: FrequenciaEstagio, correcao: Correcao) => {
    const corpo = corpoDaCorrecao(estagio, dia, correcao);
    const correcaoUnica = umaVez({
      chave: JSON.stringify(corpo),
      enviar: () => salvarFrequencia(corpo),
      procurar: () => isCorrigida(dia.idEstagioFrequenciaAluno),
    });
    return registrosEmCurso.seguir(chaveDaCorrecao(estagio), correcaoUnica);
  });
  return {corrigir: send, flCorrigindo: flEnviando};
}
