/*
 * Shows the items of one evaluation questionnaire with their grades. The contract number and the
 * questionnaire's id select what is loaded, and the load state goes to `ConteudoComRecarga`, which
 * supplies the placeholder, the failure text and the empty text that can be refreshed.
 */
import type {EstagioAluno, EstagioQuestAvaliacao} from '@/api/main/ambiente/estagioTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useEstagioService} from '../useEstagioService';
import {ConteudoComRecarga} from './ConteudoComRecarga';
import {NotaDoItem} from './NotaDoItem';

/**
 * `QuestionarioAvaliativoComponent` supplies these in two parts: `estagio` with the fixed props,
 * and `questionario` with the call that opens the detail.
 */
export interface DetalheProps {
  estagio: EstagioAluno;
  questionario: EstagioQuestAvaliacao;
}

export function DetalheQuestionarioAvaliativoComponent({estagio, questionario}: DetalheProps) {
  const {buscarQuestionarioAvaliativo} = useEstagioService();
  // The closure binds the two ids, because `useLoad` is given a function without parameters.
  const itens = useLoad(() =>
    buscarQuestionarioAvaliativo(estagio.nrContrato, questionario.idEstagioQuestAvaliacao),
  );
  return (
    <>
      <SharedTituloTelaComponent
        dsTitulo="Questionário Avaliativo"
        dsSubtitulo="Confira aqui a avaliação sobre seu progresso."
      />
      <ConteudoComRecarga
        carga={itens}
        vazio="Sem avaliações no momento, assim que forem preenchidas pelo supervisor, será constado aqui.">
        {lista =>
          lista.map(({dsAvaliacaoItem, vlNota}, posicao) => (
            <SharedContainerListagemComponent key={posicao}>
              <SharedTextoSpanComponent>{dsAvaliacaoItem}</SharedTextoSpanComponent>
              <NotaDoItem vlNota={vlNota} />
            </SharedContainerListagemComponent>
          ))
        }
      </ConteudoComRecarga>
    </>
  );
}
