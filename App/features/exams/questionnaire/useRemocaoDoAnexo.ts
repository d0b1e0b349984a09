import {useState} from 'react';

import type {AnexoRespostaQuestao, Questao} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import type {QuestionOptions} from '@/shared/screens/screenState';
import type {useRecarga} from './useRecarga';

const ESPERA = 2000;

interface Options {
  perguntar: (opcoes: QuestionOptions) => void;
  /** True if there is an unsent answer, which a reload of the questions would take off the screen. */
  isPreparando: () => boolean;
  recarga: ReturnType<typeof useRecarga>;
}

export function useRemocaoDoAnexo({perguntar, isPreparando, recarga}: Options) {
  const api = mainApi();
  const isOnTop = useOnTop();
  /** By the file's name, because the question's id would also hide a new file. */
  const [removidos, setRemovidos] = useState<readonly string[]>([]);

  const {send, flEnviando} = useSend(async (idResposta: Codigo, nomeArquivoHash: string) => {
    const {ok} = await api.deletarRespostaQuestaoAnexo({idResposta});
    // Even after an error, because the server may have removed the file all the same.
    recarga.adiar();
    if (!ok) return;
    setRemovidos(antes => [...antes, nomeArquivoHash]);
    if (isOnTop()) await pause(ESPERA);
    if (recarga.isDevida() && !isPreparando()) void recarga.recarregar();
  });

  return {
    flRemovendo: flEnviando,
    guardadoDe({resposta}: Questao): AnexoRespostaQuestao | undefined {
      const anexo = resposta?.anexo;
      return anexo && !removidos.includes(anexo.nomeArquivoHash) ? anexo : undefined;
    },
    onRemoverPress: ({idQuestao}: Questao, {nomeArquivoHash}: AnexoRespostaQuestao) =>
      perguntar({
        titulo: 'ATENÇÃO!',
        msg: 'Tem certeza que deseja remover o anexo?',
        btnCancelText: 'Não',
        btnConfirmText: 'Sim',
        onPressConfirm: () => void send(idQuestao, nomeArquivoHash),
      }),
  };
}
