import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {Colors} from '../../theme/Colors';
import {Metrics} from '../../theme/Metrics';
import {useTemaService} from '../../theme/useTemaService';
import {ocupacao} from '../buttons/ocupacao';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from './SharedActivityIndicatorComponent';

interface Props {
  children?: ReactNode;
  /** Makes the whole card a touch area. */
  onPress?: () => void;
  /** Off: only frame, colour border and content, on the ground of whatever lies below. */
  flTouchable?: boolean;
  /** A bar on the right edge, or with `flAllBorder` the whole outline. */
  borderColor?: string;
  flAllBorder?: boolean;
  borderWidth?: number;
  flContainerBorder?: boolean;
  flResetarEspacamento?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps a slot at the right end, which spins while `isFetching`. */
  flExibirIconeTouch?: boolean;
  /** Stands in that slot while nothing spins there. */
  icone?: string;
  childContainerStyle?: StyleProp<ViewStyle>;
  iconeContainerStyle?: StyleProp<ViewStyle>;
  isFetching?: boolean;
  accessibilityLabel?: string;
}

/** One row of a list: a card with an outline and, as a status, a colour border. */
export function SharedContainerListagemComponent({flTouchable = true, ...props}: Props) {
  if (flTouchable) return <CartaoCompleto {...props} />;
  return (
    <View style={[styles.moldura, bordaColorida(props)]}>
      <View style={[styles.conteudo, props.containerStyle]}>{props.children}</View>
    </View>
  );
}

function CartaoCompleto({flContainerBorder = true, flResetarEspacamento = false, ...props}: Props) {
  const {colors} = useTemaService();
  const {onPress, isFetching = false, accessibilityLabel} = props;
  const style = [
    styles.moldura,
    bordaColorida(props),
    {backgroundColor: colors.surface},
    !flContainerBorder && styles.semBorda,
    flResetarEspacamento && styles.semEspacamento,
    props.mainContainerStyle,
    isFetching && styles.ocupado,
  ];
  const conteudo = props.flExibirIconeTouch ? (
    <View style={[styles.linha, props.containerStyle]}>
      <View style={[styles.filhos, props.childContainerStyle]}>{props.children}</View>
      <View style={props.iconeContainerStyle}>
        {isFetching ? (
          <SharedActivityIndicatorComponent />
        ) : (
          props.icone && <SharedIconComponent name={props.icone} />
        )}
      </View>
    </View>
  ) : (
    <View style={[styles.conteudo, props.containerStyle]}>{props.children}</View>
  );

  if (!onPress) return <View style={style}>{conteudo}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...ocupacao(isFetching, accessibilityLabel)}
      style={[styles.toque, style]}
      onPress={() => onPress()}>
      {conteudo}
    </TouchableOpacity>
  );
}

function bordaColorida({
  borderColor,
  flAllBorder,
  borderWidth,
}: Pick<Props, 'borderColor' | 'flAllBorder' | 'borderWidth'>) {
  if (!borderColor) return undefined;
  if (flAllBorder) return {borderColor, borderWidth: borderWidth || 1};
  return {borderRightColor: borderColor, borderRightWidth: 5};
}

const styles = StyleSheet.create({
  moldura: {
    borderWidth: 1,
    borderColor: Colors.silverChalice2,
    borderRadius: 5,
    marginBottom: 10,
    padding: Metrics.doubleBaseMargin,
  },
  semBorda: {borderWidth: 0},
  semEspacamento: {margin: 0, marginBottom: 0, padding: 0},
  ocupado: {backgroundColor: Colors.blackOpacity20},
  toque: {minHeight: 48, justifyContent: 'center'},
  conteudo: {justifyContent: 'space-between'},
  linha: {flexDirection: 'row', alignItems: 'center'},
  filhos: {flex: 1},
});
