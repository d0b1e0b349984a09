/*
 * Shows one saved card as a row that can be tapped: its `final_cartao`, then Sim or Não for each
 * process in `PROCESSOS`. The answer comes from `autorizacaoDe`, so it follows the consents
 * attached to the card when the list was loaded.
 */
import {StyleSheet} from 'react-native';

import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {autorizacaoDe, type CartaoComAutorizacoes, PROCESSOS} from './creditoAutorizado';

interface Props {
  cartao: CartaoComAutorizacoes;
  onPress: () => void;
}

export function CartaoSalvo({cartao, onPress}: Props) {
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoH6Component>{cartao.final_cartao}</SharedTextoH6Component>
      <SharedSeparatorComponent />
      <SharedTextoCaptionComponent>Crédito autorizado:</SharedTextoCaptionComponent>
      {PROCESSOS.map(([processo, nome]) => {
        // The card holds just its active consents, so finding one is enough and its `ativo` needs
        // no check here.
        const flAutorizado = Boolean(autorizacaoDe(cartao, processo));
        // The pair is the label's colour and the value's. The value's goes on the outer span and
        // the label's on the inner one, which is why they can differ when nothing is authorised.
        const [rotulo, valor] = flAutorizado ? [Colors.green, Colors.green] : [Colors.cello, Colors.gray];
        return (
          <SharedTextoSpanComponent key={processo} cor={valor}>
            <SharedTextoSpanComponent cor={rotulo} style={styles.negrito}>
              {`${nome}: `}
            </SharedTextoSpanComponent>
            {flAutorizado ? 'Sim' : 'Não'}
          </SharedTextoSpanComponent>
        );
      })}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({negrito: {fontWeight: 'bold'}});
