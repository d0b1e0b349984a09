/*
 * Warns the student that an earlier agreement still awaits payment, and offers two ways on: a link
 * to pay online and a button that asks for help by WhatsApp. The component keeps no state. The
 * parent supplies the debt data, reacts to the link and says through a flag when the spinner is to
 * show. The name in the sentence comes from the session, not from the debt data.
 */
import {StyleSheet, View} from 'react-native';

import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {BotaoWhatsApp} from './BotaoWhatsApp';

interface Props {
  apiData?: DadosRenegociacao;
  /**
   * Called by a press on "Clique aqui" alone; the text around it doesn't react.
   */
  onAbrirCentralPagamentos: () => void;
  /**
   * Shows the spinner below the message, but doesn't disable the link, so a second press calls the
   * handler again.
   */
  flAbrindo: boolean;
}

export function AlertaAtendimentoComponent({apiData, onAbrirCentralPagamentos, flAbrindo}: Props) {
  const {colors} = useTemaService();
  const {userDetail} = useGlobalContextService();
  // The border and the icon use plain amber, whereas the text needs a colour worked out from amber
  // and the current theme.
  const color = smallTextColor(Colors.amber, colors);
  // Covers data that hasn't arrived as well as an agreement without a number, so the sentence
  // never ends in "undefined".
  const atendimento = apiData?.atendimento_boleto_a_pagar?.id ?? 'N/A';
  return (
    <SharedContainerListagemComponent borderColor={Colors.amber} flAllBorder>
      <View style={styles.linha}>
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name="alert"
          size={moderateScale(30)}
          color={Colors.amber}
        />
        <SharedTextoSpanComponent style={[styles.texto, {color}]}>
          <SharedTextoSpanComponent style={[styles.negrito, {color}]}>Atenção.</SharedTextoSpanComponent>
          {` ${userDetail?.nmUsuario ?? ''} possui uma negociação aguardando pagamento referente(s) ao atendimento: ${atendimento}. `}
          <SharedTextoSpanComponent
            accessibilityRole="link"
            style={[styles.link, {color}]}
            onPress={onAbrirCentralPagamentos}>
            Clique aqui
          </SharedTextoSpanComponent>
          {' para realizar o pagamento online.'}
        </SharedTextoSpanComponent>
      </View>
      {flAbrindo && <SharedActivityIndicatorComponent />}
      <SharedEspacoVerticalComponent />
      <BotaoWhatsApp />
    </SharedContainerListagemComponent>
  );
}

/**
 * Without flex: 1 the long text would not wrap in the width left beside the icon.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texto: {flex: 1},
  negrito: {fontWeight: 'bold'},
  link: {textDecorationLine: 'underline'},
});
