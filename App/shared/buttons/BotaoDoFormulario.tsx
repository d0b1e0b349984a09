import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {SharedButtonComponent} from './SharedButtonComponent';

interface Props extends ComponentProps<typeof SharedButtonComponent> {
  /** What keeps the form from going out: it stands above the button, which can't be pressed meanwhile. */
  dsFalta?: string;
}

/** Sends a form. */
export const BotaoDoFormulario = ({dsFalta, disabled, ...botao}: Props) => (
  <View style={styles.conteudo}>
    {dsFalta && <SharedTextoCaptionComponent textAlign="center">{dsFalta}</SharedTextoCaptionComponent>}
    <SharedButtonComponent {...botao} disabled={disabled || dsFalta !== undefined} />
  </View>
);

const styles = StyleSheet.create({conteudo: {gap: 6}});
