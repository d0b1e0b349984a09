/*
 * Shows the welcome web page with its activities listed below. The injected MEDIR script posts the
 * page's height, alturaDaPagina turns the message into a number, and that number sizes the web
 * view and reveals the invitation. An error sets the height back to 0, which undoes both.
 */
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedWebViewComponent} from '@/shared/web/SharedWebViewComponent';
import {alturaDaPagina, MEDIR} from './alturaDaPagina';
import {ConhecaEadQuestionarioComponent} from './ConhecaEadQuestionarioComponent';

const BOAS_VINDAS = 'MDL_AC_7158';

export default function ConhecaEadGradScreen() {
  const {height} = useWindowDimensions();
  // 0 means not measured: the web view then takes the window's height and the invitation stays
  // hidden. A message of '2400' makes the web view 2400 high and shows the invitation.
  const [altura, setAltura] = useState(0);
  return (
    <ConhecaEadQuestionarioComponent cdShortname={BOAS_VINDAS}>
      <SharedWebViewComponent
        dsUrl={EnvironmentConfig.boasVindasEadURL}
        injectedJs={MEDIR}
        onMessage={mensagem => setAltura(alturaDaPagina(mensagem))}
        // Otherwise the button "Recarregar" would stand in the middle of a long empty area.
        onError={() => setAltura(0)}
        style={{height: altura || height}}
      />
      {altura > 0 && (
        <View style={styles.convite}>
          <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
            Quer ganhar horas complementares?
          </SharedTextoH6Component>
          <SharedTextoBody1Component>
            Chegamos ao final da nossa Ambientação, e eu te convido a realizar as atividades propostas abaixo
            para ganhar 4 horas complementares. Vamos lá?
          </SharedTextoBody1Component>
        </View>
      )}
    </ConhecaEadQuestionarioComponent>
  );
}

const styles = StyleSheet.create({
  convite: {gap: 10, marginVertical: 20},
  titulo: {fontWeight: 'bold'},
});
