import {useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {useSend} from '../../../core/hooks/useSend';
import {useEstagioService} from '../useEstagioService';
import {type Correcao, corpoDaCorrecao} from './corrigirDia';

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
    return umaVez({
      chave: JSON.stringify(corpo),
      enviar: () => salvarFrequencia(corpo),
      procurar: () => isCorrigida(dia.idEstagioFrequenciaAluno),
    });
  });
  return {corrigir: send, flCorrigindo: flEnviando};
}
