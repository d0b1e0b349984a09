/*
 * Lists the stored debtors with a button to edit and one to delete each of them. It holds no state
 * and decides nothing itself: a press hands the whole debtor to the caller, which loads, asks or
 * deletes and then passes a new list. An empty list leaves the heading with a short text below it.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Shared by the list and its rows, so that the list can pass these props on with one spread.
 */
interface Acoes {
  /**
   * Disables the buttons of all rows, not just the one pressed, so that no second request starts
   * while one is running.
   */
  flOcupado: boolean;
  onEditarPress: (devedor: DevedorSolidario) => void;
  onExcluirPress: (devedor: DevedorSolidario) => void;
}

export const DevedoresSelecionados = ({devedores, ...acoes}: Acoes & {devedores: DevedorSolidario[]}) => (
  <View style={styles.lista}>
    <SharedTextoH6Component accessibilityRole="header">
      Devedor(es) Solidário(s) selecionado(s)
    </SharedTextoH6Component>
    {devedores.length === 0 && (
      <SharedTextoCaptionComponent>Nenhum devedor solidário adicionado.</SharedTextoCaptionComponent>
    )}
    {devedores.map(devedor => (
      <Devedor key={devedor.idAlunoDevSolidario} devedor={devedor} {...acoes} />
    ))}
  </View>
);

/**
 * Shows the CPF as the server sent it, without a mask: the number 12345678909 gives "CPF:
 * 12345678909", and a missing one gives "CPF: - -". The spouse's line depends on the name alone,
 * so a spouse's CPF without a name stays hidden. The name in the button labels tells the rows
 * apart for screen readers and for the tests.
 */
function Devedor({devedor, flOcupado, onEditarPress, onExcluirPress}: Acoes & {devedor: DevedorSolidario}) {
  const {colors} = useTemaService();
  const {nmDevedor, dsEmail, dsCpf, nmConjuge, dsCpfConjuge} = devedor;
  const botao = {iconColor: colors.onSurface, disabled: flOcupado, size: 24};
  return (
    <>
      <SharedSeparatorComponent />
      <View style={styles.linha}>
        <View style={styles.dados}>
          <SharedTextoBody1Component>{nmDevedor}</SharedTextoBody1Component>
          <SharedTextoCaptionComponent>{dsEmail}</SharedTextoCaptionComponent>
          <SharedTextoCaptionComponent>{`CPF: ${dsCpf || '- -'}`}</SharedTextoCaptionComponent>
          {nmConjuge ? (
            <SharedTextoCaptionComponent>
              {`Cônjuge: ${nmConjuge} — CPF: ${dsCpfConjuge || '- -'}`}
            </SharedTextoCaptionComponent>
          ) : null}
        </View>
        <IconButton
          {...botao}
          icon="pencil"
          accessibilityLabel={`Editar ${nmDevedor ?? ''}`}
          onPress={() => onEditarPress(devedor)}
        />
        <IconButton
          {...botao}
          icon="delete"
          accessibilityLabel={`Excluir ${nmDevedor ?? ''}`}
          onPress={() => onExcluirPress(devedor)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  lista: {marginVertical: 20},
  linha: {flexDirection: 'row', alignItems: 'center'},
  dados: {flex: 1},
});
