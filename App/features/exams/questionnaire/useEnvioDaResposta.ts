import type {NovaRespostaQuestao, Questao} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {requestResponderQuestao} from '@/store/requests';
import type {useRecarga} from './useRecarga';

interface Options {
  idQuestionario: Codigo;
  questao: Pick<Questao, 'idQuestao' | 'ordem'>;
  recarga: ReturnType<typeof useRecarga>;
  avisar: (mensagem: string) => void;
  /** Called when the server has accepted the answer. `flEnviando` stays true until the returned promise resolves. */
  onAceita: (flSair: boolean) => Promise<void>;
}

/** Sends the answer to a question. If that fails, it shows the error and has the questions loaded again later. */
export function useEnvioDaResposta({idQuestionario, questao, recarga, avisar, onAceita}: Options) {
  const postar = useSend(requestResponderQuestao);
  const tellIfAway = useHoldScreen(postar.flEnviando);
  const {send, flEnviando} = useSend(async (resposta: Partial<NovaRespostaQuestao>, flSair: boolean) => {
    const enviada = await postar.send({
      idQuestionario,
      idQuestao: questao.idQuestao,
      idAlternativa: null,
      resposta: null,
      anexo: null,
      ...resposta,
    });
    if (enviada?.outcome === 'failed') {
      // The server may have saved the answer in spite of the error, so the questions must be loaded again. While the
      // student is at this question, that has to wait, because it would take their text off the screen. If they have
      // left the screen, it is done at once.
      recarga.adiar();
      if (tellIfAway('ATENÇÃO', `Questão ${questao.ordem}: ${enviada.error}`)) void recarga.recarregar();
      else avisar(enviada.error);
    }
    if (enviada?.outcome === 'ok') await onAceita(flSair);
  });

  return {
    send,
    flEnviando,
    /**
     * Whether the server hasn't replied to the answer yet. `flEnviando` stays true for longer, because it includes
     * what `onAceita` does after the reply.
     */
    flSemRetorno: postar.flEnviando,
  };
}
