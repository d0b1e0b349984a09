/*
 * Offers the poll on the patron and the name of the class, from what usePatrono found. The button
 * works only once both the subject and its poll are there. The load goes to LoadFailure, and the
 * card keeps its button and text either way.
 */
import {navigate} from '@/core/navigation/navigate';
import {voltarDoQuestionario} from '@/features/exams/public/voltarDoQuestionario';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {CartaoElevado} from './CartaoElevado';
import type {usePatrono} from './usePatrono';

export function CartaoEnquetePatrono({formandos, enquetes, enquete}: ReturnType<typeof usePatrono>) {
  const votar = () => {
    // The button is disabled in the same case, but the check also narrows both types, so that the
    // navigation gets an existing poll and subject.
    if (!formandos || !enquete) return;
    navigate('QuestionarioScreen', {
      questionario: enquete,
      cdShortname: formandos.cdShortname,
      onFinalizarCallback: voltarDoQuestionario,
    });
  };
  return (
    <CartaoElevado>
      <SharedTextoBody1Component>Enquete – Patrono e Nome de turma</SharedTextoBody1Component>
      <LoadFailure load={enquetes} />
      <SharedButtonComponent mode="text" disabled={!formandos || !enquete} onPress={votar}>
        Vote aqui
      </SharedButtonComponent>
      <SharedTextoCaptionComponent>
        Ao clicar em “vote aqui” você será redirecionado para o Espaço Formandos, onde poderá votar e escolher
        o Patrono e Nome de turma.
      </SharedTextoCaptionComponent>
    </CartaoElevado>
  );
}
