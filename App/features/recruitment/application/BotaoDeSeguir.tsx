import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {Colors} from '@/theme/Colors';

export const BotaoDeSeguir = (props: ComponentProps<typeof SharedButtonComponent>) => (
  <SharedButtonComponent
    buttonColor={Colors.amber}
    textColor={Colors.black}
    {...props}
    // The usual colours of a disabled button can't be read on dark blue.
    style={props.disabled && styles.apagado}
    labelStyle={props.disabled && styles.rotuloApagado}
  />
);

const styles = StyleSheet.create({
  apagado: {backgroundColor: Colors.cello3},
  rotuloApagado: {color: Colors.midnight},
});
