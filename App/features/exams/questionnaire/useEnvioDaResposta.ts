/*
 * Posts the answer to one question and handles the outcome. Two sends are nested: the inner one
 * covers the request alone, the outer one also the follow-up in `onAceita`. An outcome that is
 * neither failed nor ok enters neither branch.
 */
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
  onAceita: (flSair: boolean) => Promise<void>;
}

export function useEnvioDaResposta({idQuestionario, questao, recarga, avisar, onAceita}: Options) {
  const postar = useSend(requestResponderQuestao);
  const tellIfAway = useHoldScreen(postar.flEnviando);
  const {send, flEnviando} = useSend(async (resposta: Partial<NovaRespostaQuestao>, flSair: boolean) => {
    // The spread comes last, so the fields of the given answer replace the nulls: `{resposta:
    // 'x'}` still sends a null `idAlternativa` and a null `anexo`.
    const enviada = await postar.send({
      idQuestionario,
      idQuestao: questao.idQuestao,
      idAlternativa: null,
      resposta: null,
      anexo: null,
      ...resposta,
    });
    if (enviada?.outcome === 'failed') {
      // The answer may have been saved, but a load now would take the typed text off the screen.
      recarga.adiar();
      // Once the student is away, there is no typed text on the screen to lose, so the reload can
      // run at once.
      if (tellIfAway('ATENÇÃO', `Questão ${questao.ordem}: ${enviada.error}`)) void recarga.recarregar();
      else avisar(enviada.error);
    }
    if (enviada?.outcome === 'ok') await onAceita(flSair);
  });

  return {
    send,
    flEnviando,
    /** Ends with the server's reply, while `flEnviando` also includes `onAceita`. */
    flSemRetorno: postar.flEnviando,
  };
}
