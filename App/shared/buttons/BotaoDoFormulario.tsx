import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Linha} from '../fields/Linha';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {SharedButtonComponent} from './SharedButtonComponent';

interface Props extends ComponentProps<typeof SharedButtonComponent> {
  /** What keeps the form from going out: it stands above the button, which can't be pressed meanwhile. */
  dsFalta?: string;
  /** The button that leaves the form, before this one. */
  outro?: ReactNode;
}

/** Sends a form. */
export function BotaoDoFormulario({dsFalta, outro, disabled, ...botao}: Props) {
  const enviar = <SharedButtonComponent {...botao} disabled={disabled || dsFalta !== undefined} />;
  return (
    <View style={styles.conteudo}>
      {dsFalta && <SharedTextoCaptionComponent textAlign="center">{dsFalta}</SharedTextoCaptionComponent>}
      {outro ? (
        <Linha rowGap={10}>
          {outro}
          {enviar}
        </Linha>
      ) : (
        enviar
      )}
    </View>
  );
}

const styles = StyleSheet.create({conteudo: {gap: 6}});
