/*
 * Returns a function that sends the ratings and closes the conversation through `envioUnico`,
 * which also gets a way to look up the result.
 */
import type {FinalizacaoAtendimento} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {envioUnico} from '../../../../core/http/envioUnico';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {isFinalizada} from './conversa';

/** Closes a conversation with its ratings; where the answer got lost, the conversation tells. */
export function useEncerramento() {
  const {finalizaAtendimento, getConversa} = useMainApi();

  return (pesquisa: Pick<FinalizacaoAtendimento, 'id' | 'nota' | 'nota2'>) =>
    envioUnico({
      chave: `encerrar conversa ${pesquisa.id}`,
      // The flags follow the spread, so nothing in `pesquisa` can override them.
      enviar: () => finalizaAtendimento({...pesquisa, mediador: false, finaliza: true}),
      // Reads the conversation afresh; a missing one doesn't reach `isFinalizada`.
      procurar: () => ifLoaded(getConversa(pesquisa.id), conversa => conversa && isFinalizada(conversa)),
      antes: [],
    });
}
