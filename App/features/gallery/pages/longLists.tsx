/*
 * Shows a list of a thousand cards fed by a load that alternates between failure and success.
 * SharedList takes the load together with the functions that key and draw a row. Pressing a card
 * fetches again, so a full list can be followed by a failed reload.
 */
import {useRef} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {respostaLenta} from '../respostaLenta';

const SITUACOES = [Colors.green, Colors.amber, Colors.carnation];
/**
 * Colours repeat every three rows and text lengths every four. Index 3, for example, gets id '4',
 * the first colour again (3 % 3 = 0) and the sentence four times (3 % 4 + 1).
 */
const LINHAS = Array.from({length: 1000}, (_, index) => ({
  id: `${index + 1}`,
  nome: `Disciplina ${index + 1}`,
  situacao: SITUACOES[index % 3],
  // Texts of different lengths give the cards different heights.
  detalhe: 'Turma presencial, encontros às terças e quintas. '.repeat((index % 4) + 1),
}));

/** Every other load fails. */
export default function LongListsPage() {
  const cargas = useRef(0);
  // The count goes up before the remainder is taken: the first load sees 1 and fails, the second
  // sees 2 and delivers the rows, the third fails again.
  const disciplinas = useLoad(() =>
    respostaLenta(++cargas.current % 2 ? {ok: false} : {ok: true, data: LINHAS}),
  );
  return (
    <SharedList
      load={disciplinas}
      keyOf={({id}) => id}
      renderRow={({nome, situacao, detalhe}) => (
        <SharedContainerListagemComponent borderColor={situacao} onPress={disciplinas.fetch}>
          <SharedTextoSpanComponent>{nome}</SharedTextoSpanComponent>
          <SharedTextoCaptionComponent>{detalhe}</SharedTextoCaptionComponent>
        </SharedContainerListagemComponent>
      )}
    />
  );
}
