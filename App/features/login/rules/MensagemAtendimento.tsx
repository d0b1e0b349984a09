/*
 * Shows the help sentence for an access rule, with the name of the contact center as an underlined
 * link. What a tap on the link does is left to the caller.
 */
import {StyleSheet} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {useTemaService} from '@/theme/useTemaService';

export function MensagemAtendimento({onPress}: {onPress: () => void}) {
  const {colors} = useTemaService();
  // The link is nested in the text, so it wraps along with the sentence.
  return (
    <SharedTextoCaptionComponent textAlign="center">
      Se você acredita que esta mensagem está sendo exibida indevidamente, entre em contato com a{' '}
      <SharedTextoCaptionComponent
        accessibilityRole="link"
        style={[styles.link, {color: colors.onSurface}]}
        onPress={onPress}>
        Central de Atendimento Drovenalia
      </SharedTextoCaptionComponent>
      , informando seu número de R.A. e o título da mensagem.
    </SharedTextoCaptionComponent>
  );
}

const styles = StyleSheet.create({link: {textDecorationLine: 'underline'}});
