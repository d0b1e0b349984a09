/*
 * Shows the student's access rules one at a time, with buttons to page through them, act on the
 * one in view, or sign out. The list comes in through the route's parameters, and
 * `useRegrasAcessoScreenState` derives from it which rule is in view and which buttons make sense.
 * The screen itself keeps no state: each tap goes to a handler of that hook, and the next render
 * shows the result.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {MensagemAtendimento} from './MensagemAtendimento';
import {useRegrasAcessoScreenState} from './useRegrasAcessoScreenState';

export default function RegrasAcessoScreen({route}: ScreenProps<'RegrasAcessoScreen'>) {
  const {regrasAcesso} = route.params;
  // `flObrigatorio` speaks of the rule in view, but `state.flPossuiApenasRegrasNaoBloqueante` of
  // the whole list. So a piece of advice shows no asterisk, and yet the button to ignore the
  // warnings is missing as long as another rule in the list is mandatory.
  const {regra, flObrigatorio, flPossuiMaisQueUmaRegra, ...state} = useRegrasAcessoScreenState(regrasAcesso);
  const {colors} = useTemaService();
  // The index counts from 0 and the page text from 1, so the first of two rules shows "1/2". A
  // rule without a name gets an empty title instead of the word "undefined". While the contract's
  // state is being looked up, the main button is disabled, which keeps a second tap from starting
  // another lookup.
  return (
    <View style={[styles.tela, {backgroundColor: colors.background}]}>
      <View style={styles.sair}>
        <SharedButtonComponent mode="text" icon="power" disabled={state.flSaindo} onPress={state.onSairPress}>
          Sair
        </SharedButtonComponent>
      </View>
      {state.flPossuiApenasRegrasNaoBloqueante && (
        <View style={styles.ignorar}>
          <SharedButtonComponent mode="text" onPress={state.onIrParaHomePress}>
            Ignorar avisos
          </SharedButtonComponent>
        </View>
      )}

      <ScrollView contentContainerStyle={styles.regra}>
        <SharedTextoH4Component accessibilityRole="header">
          {`${regra?.nmRegra ?? ''}${flObrigatorio ? ' *' : ''}`}
        </SharedTextoH4Component>
        {flObrigatorio && (
          <SharedTextoBody1Component cor={Colors.redRibbon}>
            * Preenchimento obrigatório
          </SharedTextoBody1Component>
        )}
        <SharedEspacoVerticalComponent height={20} />
        <HtmlView html={regra?.dsMensagem} typedBy="universidade" />
      </ScrollView>

      <View style={styles.paginas}>
        <View style={styles.lado}>
          {flPossuiMaisQueUmaRegra && (
            <SharedButtonComponent mode="text" onPress={state.onRegraAnteriorPress}>
              Anterior
            </SharedButtonComponent>
          )}
        </View>
        <SharedTextoBody1Component>
          {`${state.indexRegraAcessoAtiva + 1}/${regrasAcesso.length}`}
        </SharedTextoBody1Component>
        <View style={[styles.lado, styles.direita]}>
          {flPossuiMaisQueUmaRegra && (
            <SharedButtonComponent mode="text" onPress={state.onProximaRegraPress}>
              Próximo
            </SharedButtonComponent>
          )}
        </View>
      </View>
      <SharedButtonComponent
        buttonColor={Colors.cello}
        textColor={Colors.white}
        style={styles.ok}
        loading={state.flVerificandoAssinatura}
        disabled={state.flVerificandoAssinatura}
        onPress={() => void state.onOkPress()}>
        Ok, vamos lá!
      </SharedButtonComponent>
      {state.flExibirMensagemAtendimento && <MensagemAtendimento onPress={state.onCentralAtendimentoPress} />}
    </View>
  );
}

/**
 * Both `lado` columns stay when their buttons are missing, and share the free width equally, so
 * the page text remains in the middle. For the same reason `paginas` has a minimum height: with a
 * single rule the row doesn't shrink.
 */
const styles = StyleSheet.create({
  tela: {flex: 1, padding: Metrics.doubleBaseMargin},
  sair: {alignItems: 'flex-end'},
  ignorar: {alignItems: 'flex-start'},
  regra: {flexGrow: 1, padding: Metrics.doubleBaseMargin},
  paginas: {flexDirection: 'row', alignItems: 'center', minHeight: 48},
  lado: {flex: 1, alignItems: 'flex-start'},
  direita: {alignItems: 'flex-end'},
  ok: {width: '80%', alignSelf: 'center', marginTop: 20, marginBottom: Metrics.doubleBaseMargin},
});
