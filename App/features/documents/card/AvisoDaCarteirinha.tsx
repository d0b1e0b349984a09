/*
 * Shows a notice that stands before the student's card: it says whom to contact if the personal
 * data are wrong, and has a button to go on. The link in the text navigates by itself, while the
 * button just calls `onVer`, so the parent decides how the card appears.
 */
import {StyleSheet, View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';

/**
 * The link is a text nested in the caption, so it wraps along with the sentence. The spaces inside
 * its string are needed, because JSX drops the whitespace around line breaks and the words would
 * run together.
 */
export function AvisoDaCarteirinha({onVer}: {onVer: () => void}) {
  const {colors} = useTemaService();
  return (
    <View style={styles.aviso}>
      <SharedTextoH5Component accessibilityRole="header" textAlign="center">
        ATENÇÃO
      </SharedTextoH5Component>
      <SharedTextoCaptionComponent textAlign="center">
        Caso as informações pessoais na carteirinha estiverem inconsistentes, por favor, entre em contato com
        a secretaria acadêmica através do
        <SharedTextoCaptionComponent
          accessibilityRole="link"
          style={[styles.link, {color: colors.onSurface}]}
          onPress={() => navigate('SaeScreen')}>
          {' Atendimento Eletrônico '}
        </SharedTextoCaptionComponent>
        {'(opção Novo Pedido > Secretaria Acadêmica - Serviços Acadêmicos).'}
      </SharedTextoCaptionComponent>
      <SharedButtonComponent onPress={onVer}>Ver carteirinha</SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  aviso: {gap: 20},
  link: {fontWeight: 'bold', textDecorationLine: 'underline'},
});
