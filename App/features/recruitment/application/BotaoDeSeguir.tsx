import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {Colors} from '../../../theme/Colors';

/** Leads on from a dark blue page. */
export const BotaoDeSeguir = (props: ComponentProps<typeof SharedButtonComponent>) => (
  <SharedButtonComponent
    buttonColor={Colors.amber}
    textColor={Colors.black}
    {...props}
    // The scheme's disabled look is made for its own grounds.
    style={props.disabled && styles.apagado}
    labelStyle={props.disabled && styles.rotuloApagado}
  />
);

const styles = StyleSheet.create({
  apagado: {backgroundColor: Colors.cello3},
  rotuloApagado: {color: Colors.midnight},
});
