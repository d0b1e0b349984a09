/*
 * Finishes a questionnaire or starts a new attempt at it, and tells the student the result. Both
 * actions can ask the server whether the questionnaire is finished, because a request that seems
 * to have failed may still have taken effect. Both use `carregar` to bring the questions up to
 * date afterwards, if the questionnaire is still open.
 */
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import {sendOnce} from '@/core/http/sendOnce';
import {requestFinalizarQuestionario} from '@/store/requests';
import {type carregarQuestoes, isAindaAberto} from './carregarQuestoes';

interface Options {
  idQuestionario: Codigo;
  carregar: () => ReturnType<typeof carregarQuestoes>;
  onFinalizado: () => void;
  show: (titulo: string, mensagem?: string) => void;
}

/** Asks because a failed request may have been carried out. Undefined if the server doesn't answer. */
const isFinalizadoNoServidor = (idQuestionario: Codigo): Promise<boolean | undefined> =>
  ifLoaded(mainApi().getQuestionario({idQuestionario}), questionario => Boolean(questionario?.finalizado));

export function useTentativa({idQuestionario, carregar, onFinalizado, show}: Options) {
  const api = mainApi();
  const chave = {idQuestionario};

  const finalizar = useSendAndTell({
    async send() {
      const resultado = await requestFinalizarQuestionario(chave);
      // Returns before `onFinalizado`, so a superseded request doesn't count as a finish.
      if (resultado.outcome === 'superseded') return undefined;
      if (resultado.outcome === 'failed') {
        // No answer (undefined) and "not finished" (false) both keep the error; only a clear true
        // turns the failure into a success.
        if (!(await isFinalizadoNoServidor(idQuestionario))) return {ok: false, error: resultado.error};
        if (isAindaAberto(idQuestionario)) void carregar();
      }
      onFinalizado();
      return {ok: true};
    },
    ifSent: {message: ['PARABÉNS!', 'Questionário finalizado'], show},
    ifFailed: ({error}) => ({message: ['ATENÇÃO', error], show}),
  });

  const tentarNovamente = useSendAndTell({
    send: () =>
      sendOnce({
        key: `nova tentativa ${idQuestionario}`,
        send: () => api.postNovaTentativa(chave),
        // A reply that is ok but carries no data isn't accepted as a new attempt.
        isAccepted: ({ok, data}) => ok && data !== undefined,
        // If the answer gets lost, the phone may repeat the request by itself, which the server refuses.
        isRefused: () => false,
        recordsBefore: [],
        // A new attempt leaves the questionnaire unfinished, so `finalizado` false gives true
        // here. Undefined is passed on as it is, since negating it would report an attempt that
        // nobody has confirmed.
        findRecords: async () => {
          const flFinalizado = await isFinalizadoNoServidor(idQuestionario);
          return flFinalizado === undefined ? undefined : !flFinalizado;
        },
      }),
    async ifSent() {
      // Loaded before the message is chosen, so the student isn't told that the questionnaire is
      // ready when its questions failed to load.
      const carga = isAindaAberto(idQuestionario) ? await carregar() : undefined;
      return {
        message:
          carga?.outcome === 'failed'
            ? ['ATENÇÃO', carga.error]
            : ['NOVA TENTATIVA', 'O questionário está pronto para ser respondido novamente'],
        show,
      };
    },
    ifFailed: {message: ['ATENÇÃO', 'Não foi possível iniciar uma nvoa tentativa'], show},
  });

  return {finalizar, tentarNovamente};
}
