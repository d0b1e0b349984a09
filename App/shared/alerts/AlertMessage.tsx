import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {Fonts} from '@/theme/Fonts';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {AlertCard} from './AlertCard';

export interface AlertRef {
  setModalVisible: (visible: boolean) => void;
}

interface AlertMessageProps {
  ref?: Ref<AlertRef>;
  /** Only at first: later changes go through `setModalVisible` of the ref. */
  modalVisible?: boolean;
  titulo?: string;
  mensagem?: string;
  onPress?: () => void;
}

export function AlertMessage({
  ref,
  modalVisible = false,
  titulo = 'ocorreu um erro',
  mensagem,
  onPress,
}: AlertMessageProps) {
  const [visible, setModalVisible] = useState(modalVisible);
  useImperativeHandle(ref, () => ({setModalVisible}), []);
  if (!visible) return null;

  return (
    <AlertCard
      titulo={titulo}
      mensagem={mensagem}
      titleStyle={styles.title}
      style={device.facts().isTablet && styles.tablet}>
      <SharedButtonComponent onPress={onPress} style={styles.button}>
        OK
      </SharedButtonComponent>
    </AlertCard>
  );
}

const styles = StyleSheet.create({
  tablet: {width: '50%'},
  title: {fontFamily: Fonts.type.montserratBold},
  button: {alignSelf: 'center', marginBottom: 20},
});
