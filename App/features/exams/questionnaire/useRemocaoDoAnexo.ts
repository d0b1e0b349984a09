import {useState} from 'react';

import type {AnexoRespostaQuestao, Questao} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {pause} from '@/core/basics/pause';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import type {QuestionOptions} from '@/shared/screens/screenState';
import {acceptedAnswers} from '@/store/slices/acceptedAnswers';
import type {useRecarga} from './useRecarga';

const ESPERA = 2000;

interface Options {
  perguntar: (opcoes: QuestionOptions) => void;
  /**
   * Tells whether the student has prepared an answer but not sent it. If so, the questions aren't loaded again after
   * the removal of a file, because that would take the prepared answer off the screen.
   */
  isPreparando: () => boolean;
  recarga: ReturnType<typeof useRecarga>;
}

/** Removes the stored file of an answer, and reads the questions again a little later. */
export function useRemocaoDoAnexo({perguntar, isPreparando, recarga}: Options) {
  const api = mainApi();
  const isOnTop = useOnTop();
  /**
   * The names under which the server had stored the removed files. These files are no longer shown. The ids of their
   * questions couldn't be used for this, because they would also hide a new file for the same question.
   */
  const [removidos, setRemovidos] = useState<readonly string[]>([]);

  const {send, flEnviando} = useSend(async (idResposta: Codigo, nomeArquivoHash: string) => {
    const {ok} = await api.deletarRespostaQuestaoAnexo({idResposta});
    // Even if the request failed, the server may have removed the file. So the questions must be loaded again.
    recarga.adiar();
    acceptedAnswers.forget(idResposta);
    if (!ok) return;
    setRemovidos(antes => [...antes, nomeArquivoHash]);
    if (isOnTop()) await pause(ESPERA);
    if (recarga.isDevida() && !isPreparando()) void recarga.recarregar();
  });

  return {
    flRemovendo: flEnviando,
    /** The stored file of an answer. Undefined if there is none, or if the student has just removed it. */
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
