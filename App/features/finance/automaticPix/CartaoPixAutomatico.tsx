import {StyleSheet, View} from 'react-native';

import type {CofrePixAutomatico} from '../../../api/kestraboni/financeiroTypes';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {corDoStatus} from './contaPixAutomatico';

interface Props {
  cofre: CofrePixAutomatico;
  onPress: () => void;
}

export function CartaoPixAutomatico({cofre, onPress}: Props) {
  const {banco, id_banco, agencia, conta, cobranca} = cofre;
  return (
    <SharedContainerListagemComponent borderColor={corDoStatus(cofre)} onPress={onPress}>
      <SharedTextoSpanComponent
        style={styles.negrito}>{`${banco ?? ''} (${id_banco ?? ''})`}</SharedTextoSpanComponent>
      <View style={styles.linha}>
        <Dado rotulo="Agência: " valor={agencia} />
        <Dado rotulo="Conta: " valor={conta} />
      </View>
      <SharedTextoCaptionComponent style={styles.negrito}>{'Tipos de título: '}</SharedTextoCaptionComponent>
      {Array.isArray(cobranca) && (
        <SharedTextoCaptionComponent>
          {cobranca.join(', ') || 'Sem tipos cadastrados'}
        </SharedTextoCaptionComponent>
      )}
    </SharedContainerListagemComponent>
  );
}

const Dado = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <SharedTextoCaptionComponent>
    <SharedTextoCaptionComponent style={styles.negrito}>{rotulo}</SharedTextoCaptionComponent>
    {valor}
  </SharedTextoCaptionComponent>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8},
  negrito: {fontWeight: 'bold'},
});
