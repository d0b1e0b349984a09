import {useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {dataOf} from '../../../core/http/dataOf';
import {isDecidido} from '../../../core/http/isDecidido';
import {useSend} from '../../../core/hooks/useSend';
import {useFolhaNoTopo} from '../../../shared/sheets/useFolhaNoTopo';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import {useEstagioService} from '../useEstagioService';
import {type Correcao, correcaoDe, corpoDaCorrecao, terminaAntesDeComecar} from './corrigirDia';

interface Props {
  estagio: EstagioAluno;
  frequencia: FrequenciaEstagio;
  fecharBottomSheet: () => void;
  buscarDados: () => void;
}

export function useEditarFrequenciaComponentState({estagio, frequencia, ...acoes}: Props) {
  const {salvarFrequencia, wrapperToken, buscarFrequenciaExistente} = useEstagioService();
  const avisar = useAvisoDoEstagio();
  const isAberta = useFolhaNoTopo();
  const [correcao, setCorrecao] = useState(() => correcaoDe(frequencia));

  /** A day takes only one correction: a second one would be refused. */
  const jaCorrigida = async () => {
    const {cdRa, nrContrato} = estagio;
    const dias = dataOf(
      await wrapperToken(token => buscarFrequenciaExistente(token, cdRa ?? '', nrContrato)),
    );
    return dias?.some(
      ({idEstagioFrequenciaAluno, flTemHistoricoAlteracoes}) =>
        flTemHistoricoAlteracoes && idEstagioFrequenciaAluno === frequencia.idEstagioFrequenciaAluno,
    );
  };

  const {send, flEnviando} = useSend(async () => {
    const answer = await salvarFrequencia(corpoDaCorrecao(estagio, frequencia, correcao));
    const flCorrigida = isDecidido(answer) ? answer.ok : await jaCorrigida();
    return {flCorrigida, resposta: answer.data};
  });

  const onEditarFrequenciaPress = async () => {
    if (terminaAntesDeComecar(correcao)) {
      avisar('ERRO!', 'A hora fim não pode ser menor que a hora início.');
      return;
    }
    const envio = await send();
    if (!envio) return;
    if (envio.flCorrigida) {
      if (isAberta()) acoes.fecharBottomSheet();
      acoes.buscarDados();
      avisar('SUCESSO!', 'Alteração realizada com sucesso!');
    } else avisar('ERRO!', 'Ocorreu um erro ao atualizar as informações! ', envio.resposta);
  };

  return {
    correcao,
    mudar: (mudanca: Partial<Correcao>) => setCorrecao(antes => ({...antes, ...mudanca})),
    onEditarFrequenciaPress,
    flInserindo: flEnviando,
  };
}
