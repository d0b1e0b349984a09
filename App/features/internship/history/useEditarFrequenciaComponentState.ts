import {useState} from 'react';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {expectNews} from '@/core/hooks/useReloadAfterSave';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {useAtividadesDigitadas} from '../attendance/useAtividadesDigitadas';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import {type Correcao, correcaoDe, isEmCurso, terminaAntesDeComecar} from './corrigirDia';
import type {useCorrecao} from './useCorrecao';

export interface EdicaoProps extends ReturnType<typeof useCorrecao> {
  estagio: EstagioAluno;
  frequencia: FrequenciaEstagio;
  fecharBottomSheet: () => void;
  buscarDados: () => void;
}

export function useEditarFrequenciaComponentState({frequencia, corrigir, ...acoes}: EdicaoProps) {
  useHoldScreen(acoes.flCorrigindo);
  const avisar = useAvisoDoEstagio();
  const isAberta = useSheetOnTop();
  const {dsAtividades, setDsAtividades, onEnviadas} = useAtividadesDigitadas(frequencia);
  const [mudancas, setMudancas] = useState<Partial<Correcao>>({});
  const correcao = {...correcaoDe(frequencia, dsAtividades), ...mudancas};

  const onEditarFrequenciaPress = async () => {
    if (terminaAntesDeComecar(correcao)) {
      avisar('ERRO!', 'A hora fim não pode ser menor que a hora início.');
      return;
    }
    const envio = await corrigir(frequencia, correcao);
    if (!envio || envio.end === 'incerto') return;
    if (envio.end === 'enviado') {
      if (isEmCurso(frequencia) && correcao.dsAtividades) setDsAtividades(correcao.dsAtividades);
      else onEnviadas();
      if (isAberta()) acoes.fecharBottomSheet();
      acoes.buscarDados();
      expectNews();
      avisar('SUCESSO!', 'Alteração realizada com sucesso!');
    } else avisar('ERRO!', 'Ocorreu um erro ao atualizar as informações! ', envio.answer?.data);
  };

  return {
    correcao,
    mudar: (mudanca: Partial<Correcao>) => setMudancas(antes => ({...antes, ...mudanca})),
    onEditarFrequenciaPress,
  };
}
