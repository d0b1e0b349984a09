/*
 * Supplies the dashed card of an attachment field and the file row that goes inside it. Neither
 * keeps state: the card's content and the row's controls are the caller's children, and the
 * colours are taken from the theme at each render.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {corDeTexto} from '../../theme/corDeTexto';
import {useTemaService} from '../../theme/useTemaService';

export function CartaoAnexo({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <View style={[styles.cartao, {backgroundColor: colors.surface, borderColor: colors.onSurface}]}>
      {children}
    </View>
  );
}

interface LinhaProps {
  nome: string;
  /**
   * When false, a long name wraps and the row grows beyond its minimum height of 48; when true,
   * the name is cut to one line.
   */
  umaLinha?: boolean;
  children: ReactNode;
}

/** A file's name with its controls at the end. */
export function LinhaArquivo({nome, umaLinha = false, children}: LinhaProps) {
  const {colors} = useTemaService();
  return (
    <View style={styles.linha}>
      <Text
        numberOfLines={umaLinha ? 1 : undefined}
        style={[styles.nome, {color: corDeTexto(Colors.hoki, colors)}]}>
        {nome}
      </Text>
      {children}
    </View>
  );
}

/**
 * `flex: 1` gives the name the space that the controls leave, so a long name doesn't push them out
 * of the row.
 */
const styles = StyleSheet.create({
  cartao: {borderWidth: 1, borderStyle: 'dashed', borderRadius: 5, padding: 15, gap: 10},
  linha: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  nome: {flex: 1, minWidth: 0, fontSize: 14},
});
