/*
 * Confirms a finished contract signature, names the signed document and offers one way on. The
 * route's flOrigemRegraAcesso decides where that leads: back to SplashScreen if an access rule
 * brought the student here, otherwise to the document list. The button and the back handler share
 * seguir, so with the flag set both leave by the same route. The screen keeps no state of its own;
 * everything it shows comes from the route parameters.
 */
import {StyleSheet, View} from 'react-native';

import {useHoldBack} from '@/core/hooks/useHoldBack';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate, reset} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedSucessoCheckComponent} from '@/shared/steps/SharedSucessoCheckComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {Colors} from '@/theme/Colors';

const {logEvent, useLogOpening} = screenEvents('AssinaturaConcluidaScreen');

export default function AssinaturaConcluidaScreen({
  route: {
    params: {documento, flOrigemRegraAcesso},
  },
}: ScreenProps<'AssinaturaConcluidaScreen'>) {
  // The log call isn't awaited, so navigation doesn't wait for it. VOLTOU is logged on both paths,
  // even when the button reads "Continuar".
  const seguir = () => {
    void logEvent('VOLTOU');
    if (flOrigemRegraAcesso) reset('SplashScreen');
    else navigate('ListagemDocumentosScreen');
  };

  useLogOpening();
  // With the flag set, going back runs seguir and the callback returns true. With it false or
  // undefined the callback does nothing and returns false, so no VOLTOU is logged from here.
  useHoldBack(() => {
    if (flOrigemRegraAcesso) seguir();
    // The comparison with true turns an undefined flag into false, so the callback returns a real
    // boolean.
    return flOrigemRegraAcesso === true;
  });
  return (
    <ScreenFrame>
      <View style={styles.centro}>
        <SharedSucessoCheckComponent />
        <SharedTextoH4Component accessibilityRole="header" style={styles.titulo}>
          Contrato assinado!
        </SharedTextoH4Component>
        <SharedTextoBody1Component isCaption style={styles.texto}>
          Sua assinatura foi registrada com sucesso.
        </SharedTextoBody1Component>
        <View style={styles.documento}>
          <SharedIconComponent name="check-circle" color={Colors.apple} />
          <SharedTextoBody1Component style={styles.nome}>{documento.documento}</SharedTextoBody1Component>
        </View>
        <Validade />
      </View>
      <SharedButtonComponent onPress={seguir}>
        {flOrigemRegraAcesso ? 'Continuar' : 'Voltar para a lista'}
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

const Validade = () => (
  <View style={styles.chip}>
    <SharedIconComponent name="lock" size={16} color={Colors.apple} />
    <SharedTextoCaptionComponent style={styles.validade}>
      Assinatura com validade jurídica
    </SharedTextoCaptionComponent>
  </View>
);

/**
 * The chip's background appends the alpha digits 1A (26 of 255, about 10%) to Colors.apple, which
 * works only while that colour is a six-digit hex string.
 */
const styles = StyleSheet.create({
  centro: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 24},
  titulo: {marginTop: 24, textAlign: 'center'},
  texto: {marginTop: 8, textAlign: 'center'},
  documento: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: 8, marginTop: 32},
  nome: {flexShrink: 1, minWidth: 0, fontWeight: '600'},
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: `${Colors.apple}1A`,
  },
  validade: {flexShrink: 1, fontWeight: '600'},
});
