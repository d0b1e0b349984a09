/*
 * Draws one ally as a card: four labelled lines of text, then a button to edit and one to remove.
 * It keeps no state and changes nothing itself, since each button only hands the ally it was given
 * to the caller's callback.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import type {AliadoPlanoDeEstudo} from '@/api/ava/projetoDeVida';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  aliado: AliadoPlanoDeEstudo;
  onEditarPress: (aliado: AliadoPlanoDeEstudo) => void;
  onRemoverPress: (aliado: AliadoPlanoDeEstudo) => void;
}

export function CartaoAliado({aliado, onEditarPress, onRemoverPress}: Props) {
  // Only the pencil follows the current theme. The delete icon has the fixed red from `Colors`.
  const {colors} = useTemaService();
  // Changing and removing need the identifier that the server gives to a saved ally.
  const disabled = !aliado.ID_PLANO_DE_ESTUDO_ALIADOS;
  // The lines appear in this order. The label is also the React key, so two lines must not share
  // one. A null value leaves its label with nothing after it, because React renders no text for
  // null.
  const linhas = [
    ['Nome', aliado.NM_ALIADO],
    ['Telefone', aliado.NR_TELEFONE],
    ['Grau de Parentesco', aliado.TP_GRAU_PARENTESCO],
    ['E-mail', aliado.NM_EMAIL],
  ];
  return (
    <SharedContainerListagemComponent containerStyle={styles.cartao}>
      <View style={styles.linhas}>
        {linhas.map(([rotulo, valor]) => (
          <SharedTextoSpanComponent key={rotulo}>
            <SharedTextoSpanComponent style={styles.rotulo}>{`${rotulo} • `}</SharedTextoSpanComponent>
            {valor}
          </SharedTextoSpanComponent>
        ))}
      </View>
      <IconButton
        icon="pencil"
        iconColor={colors.onSurface}
        accessibilityLabel={`Editar ${aliado.NM_ALIADO}`}
        disabled={disabled}
        onPress={() => onEditarPress(aliado)}
        style={styles.botao}
      />
      <IconButton
        icon="delete"
        iconColor={Colors.redRibbon}
        accessibilityLabel={`Remover ${aliado.NM_ALIADO}`}
        disabled={disabled}
        onPress={() => onRemoverPress(aliado)}
        style={styles.botao}
      />
    </SharedContainerListagemComponent>
  );
}

/**
 * `linhas` takes the width that the two buttons leave, so long texts wrap instead of pushing the
 * buttons out.
 */
const styles = StyleSheet.create({
  cartao: {flexDirection: 'row', alignItems: 'center'},
  linhas: {flex: 1},
  rotulo: {fontWeight: 'bold'},
  botao: {width: 48, height: 48, margin: 0},
});
