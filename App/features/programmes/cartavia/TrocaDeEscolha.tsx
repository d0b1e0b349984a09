/*
 * Tells the student which format is chosen now and offers the other one. It only displays and
 * reports the press; the caller works out the new value and sends it.
 */
import {StyleSheet, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {ESCOLHA_DIGITAL} from './comInternet';

interface Props {
  /**
   * The current choice, not the wanted one.
   */
  flImpressao: boolean;
  flEnviando: boolean;
  onTrocar: () => void;
}

export function TrocaDeEscolha({flImpressao, flEnviando, onTrocar}: Props) {
  // With flImpressao true the current choice is the printed book and the offer is digital; with
  // false the two swap.
  const [atual, outra] = flImpressao
    ? ['Livro Impresso', ESCOLHA_DIGITAL]
    : [ESCOLHA_DIGITAL, 'Livro Impresso'];
  // Appeared below has the current choice as its key, so React mounts it anew once a change has
  // gone through.
  return (
    <View style={styles.troca}>
      <SharedTextoH5Component accessibilityRole="header">Olá Aluno!</SharedTextoH5Component>
      <SharedTextoSpanComponent>A sua escolha atual é {atual}.</SharedTextoSpanComponent>
      <SharedTextoSpanComponent>Você deseja alterar para {outra}?</SharedTextoSpanComponent>
      <SharedButtonComponent style={styles.aceitar} loading={flEnviando} onPress={onTrocar}>
        Sim, eu aceito
      </SharedButtonComponent>
      <Appeared key={atual} />
    </View>
  );
}

const styles = StyleSheet.create({
  troca: {gap: 4},
  aceitar: {alignSelf: 'flex-end', marginTop: 10},
});
