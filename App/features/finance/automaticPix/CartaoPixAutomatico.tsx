import {StyleSheet, View} from 'react-native';

import type {CofrePixAutomatico} from '@/api/kestraboni/financeiroTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {corDoStatus} from './contaPixAutomatico';

interface Props {
  cofre: CofrePixAutomatico;
  onPress: () => void;
}

export function CartaoPixAutomatico({cofre, onPress}: Props) {
  const {banco, id_banco, agencia, conta, cobranca} = cofre;
  return (
    <SharedContainerListagemComponent borderColor={corDoStatus(cofre)} onPress={onPress}>
      <SharedTextoH6Component>{`${banco ?? ''} (${id_banco ?? ''})`}</SharedTextoH6Component>
      <View style={styles.linha}>
        <Dado rotulo="Agência: " valor={agencia} />
        <Dado rotulo="Conta: " valor={conta} />
      </View>
      <SharedTextoSpanComponent style={styles.negrito}>{'Tipos de título: '}</SharedTextoSpanComponent>
      {Array.isArray(cobranca) && (
        <SharedTextoSpanComponent>{cobranca.join(', ') || 'Sem tipos cadastrados'}</SharedTextoSpanComponent>
      )}
    </SharedContainerListagemComponent>
  );
}

const Dado = ({rotulo, valor}: {rotulo: string; valor?: string | null}) => (
  <SharedTextoSpanComponent>
    <SharedTextoSpanComponent style={styles.negrito}>{rotulo}</SharedTextoSpanComponent>
    {valor}
  </SharedTextoSpanComponent>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8},
  negrito: {fontWeight: 'bold'},
});
