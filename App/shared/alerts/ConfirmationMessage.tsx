import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {AlertCard} from './AlertCard';
import type {AlertRef} from './AlertMessage';

interface ConfirmationMessageProps {
  ref?: Ref<AlertRef>;
  /** Only at first: later changes go through `setModalVisible` of the ref. */
  visible?: boolean;
  titulo?: string;
  mensagem?: string;
  btnConfirmText?: string;
  btnCancelText?: string;
  onPressConfirm?: () => void;
  onPressCancel?: () => void;
  hideCancel?: boolean;
}

export function ConfirmationMessage({
  ref,
  visible = false,
  titulo = 'CONFIRMAÇÃO',
  mensagem,
  btnConfirmText,
  btnCancelText,
  onPressConfirm,
  onPressCancel,
  hideCancel = false,
}: ConfirmationMessageProps) {
  const {colors} = useTemaService();
  const [shown, setModalVisible] = useState(visible);
  useImperativeHandle(ref, () => ({setModalVisible}), []);
  if (!shown) return null;

  return (
    <AlertCard titulo={titulo} mensagem={mensagem} titleStyle={styles.title} style={styles.card}>
      <View style={styles.buttons}>
        {!hideCancel && (
          <TouchableDebounce
            accessibilityLabel={btnCancelText}
            onPress={onPressCancel}
            style={[styles.button, styles.cancel, {backgroundColor: colors.surface}]}>
            <Text style={[styles.text, {color: colors.onSurface}]}>{btnCancelText}</Text>
          </TouchableDebounce>
        )}
        <TouchableDebounce
          accessibilityLabel={btnConfirmText}
          onPress={onPressConfirm}
          style={[styles.button, styles.confirm]}>
          <Text style={[styles.text, {color: Colors.white}]}>{btnConfirmText}</Text>
        </TouchableDebounce>
      </View>
    </AlertCard>
  );
}

const styles = StyleSheet.create({
  card: {width: '100%', maxWidth: 560},
  title: {fontFamily: Fonts.type.montserratSemiBold, fontWeight: '500', letterSpacing: 1.4},
  buttons: {flexDirection: 'row'},
  button: {
    flex: 1,
    minHeight: Math.max(48, Metrics.height * 0.08),
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
  },
  cancel: {borderTopWidth: 1, borderTopColor: Colors.cello, borderBottomLeftRadius: 5},
  confirm: {backgroundColor: Colors.cello, borderBottomRightRadius: 5},
  text: {textAlign: 'center'},
});
