/*
 * Spells out the referral rules in four paragraphs inside a card, and ends with a link to the full
 * policy. It is the longer alternative to `ComoIndicar` on the same screen and states the same
 * conditions: sign up through the link, accept the contract and pay the first instalment in full.
 */
import {StyleSheet} from 'react-native';

import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Link, Negrito} from './PalavrasNoTexto';

/**
 * The handler comes from the caller, so this text doesn't know the address of the policy. The
 * words about the button below rely on the screen placing its buttons under this card.
 */
export const RegrasDaIndicacao = ({onAbrirRegras}: {onAbrirRegras: () => void}) => (
  <SharedContainerListagemComponent mainContainerStyle={styles.cartao} containerStyle={styles.paragrafos}>
    <SharedTextoSpanComponent>
      → O <Negrito>Palvinco</Negrito> evoluiu! Agora, a cada amigo indicado que se tornar aluno da Drovenalia,
      você recebe uma bonificação.
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      → Para participar, é necessário realizar o cadastro na plataforma <Negrito>Quenmira</Negrito> (botão
      abaixo). Nela, você poderá acompanhar todos os inscritos gerados pelo seu link, consultar as
      bonificações liberadas e solicitar suporte sempre que precisar.
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      → Para <Negrito>receber a bonificação</Negrito>, o candidato indicado deve realizar a inscrição por meio
      do seu link exclusivo de indicação, aceitar o contrato e efetuar o pagamento da primeira mensalidade com
      valor cheio. Não serão consideradas matrículas de candidatos que não tenham se inscrito pelo seu link
      (que ficará disponível após a conclusão do cadastro).
    </SharedTextoSpanComponent>
    <SharedTextoSpanComponent>
      → Consulte todas as regras do programa acessando a política completa{' '}
      <Link onPress={onAbrirRegras}>clicando aqui.</Link>
    </SharedTextoSpanComponent>
  </SharedContainerListagemComponent>
);

/**
 * The gap spaces the paragraphs, so they carry no margins of their own.
 */
const styles = StyleSheet.create({
  cartao: {marginTop: 13, marginBottom: 0},
  paragrafos: {gap: 16, paddingBottom: 16},
});
