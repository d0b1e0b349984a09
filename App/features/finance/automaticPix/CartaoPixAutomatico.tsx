/*
 * Draws one registered account as a card that can be pressed: bank, branch, account and kinds of
 * title. The border colour follows the account's status through corDoStatus, and the parent
 * decides what a press does.
 */
import {StyleSheet, View} from 'react-native';

import type {CofrePixAutomatico} from '@/api/kestraboni/financeiroTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {RotuloValor} from '@/shared/texts/RotuloValor';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {corDoStatus} from './contaPixAutomatico';

interface Props {
  cofre: CofrePixAutomatico;
  onPress: () => void;
}

/**
 * An empty cobranca joins to '' and so reads "Sem tipos cadastrados", while a value that isn't a
 * list leaves just the label. A missing bank name or number becomes '', or the title would read
 * "undefined".
 */
export function CartaoPixAutomatico({cofre, onPress}: Props) {
  const {banco, id_banco, agencia, conta, cobranca} = cofre;
  return (
    <SharedContainerListagemComponent borderColor={corDoStatus(cofre)} onPress={onPress}>
      <SharedTextoH6Component>{`${banco ?? ''} (${id_banco ?? ''})`}</SharedTextoH6Component>
      <View style={styles.linha}>
        <RotuloValor rotulo="Agência: " valor={agencia} />
        <RotuloValor rotulo="Conta: " valor={conta} />
      </View>
      <SharedTextoSpanComponent style={styles.negrito}>{'Tipos de título: '}</SharedTextoSpanComponent>
      {Array.isArray(cobranca) && (
        <SharedTextoSpanComponent>{cobranca.join(', ') || 'Sem tipos cadastrados'}</SharedTextoSpanComponent>
      )}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8},
  negrito: {fontWeight: 'bold'},
});
