import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {moderateScale} from '../../theme/moderateScale';
import type {ToastConfig, ToastType} from './toast';

interface ToastRenderProps {
  message: string;
  data: ToastConfig['data'];
}

export type ToastRenderTypes = Record<ToastType, (toast: ToastRenderProps) => ReactElement>;

const cartao = (borderLeftColor: string) =>
  function Cartao({message, data}: ToastRenderProps) {
    return (
      <View style={[styles.cartao, {borderLeftColor}]}>
        <Text style={styles.titulo}>{data.title}</Text>
        <Text style={styles.mensagem}>{message}</Text>
      </View>
    );
  };

export const renderTypes: ToastRenderTypes = {
  success: cartao('#00C851'),
  info: cartao(Colors.info),
  error: cartao(Colors.red),
  warning: cartao(Colors.amber),
};

const styles = StyleSheet.create({
  cartao: {
    maxWidth: '85%',
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: 8,
    borderLeftWidth: 6,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 8px ${Colors.blackOpacity30}`,
  },
  titulo: {fontSize: moderateScale(Fonts.size.regular), fontWeight: 'bold', color: '#333333'},
  mensagem: {marginTop: 2, fontSize: moderateScale(Fonts.size.small), color: Colors.light.caption},
});
