/*
 * Shows a card with the number and total of the future instalments that can be paid early, and
 * opens the early-payment screen on a tap. The figures come from `useAntecipacao`, and the same
 * data decide whether the tap navigates or only shows a message.
 */
import {StyleSheet, View} from 'react-native';
import {Badge} from 'react-native-paper';

import {navigate} from '@/core/navigation/navigate';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {useAntecipacao} from './useAntecipacao';

const FALHA =
  'Não foi possível verificar as mensalidades futuras para antecipação, por favor tente novamente mais tarde.';

export function AntecipacaoComponent({onToque}: {onToque: () => void}) {
  const {colors} = useTemaService();
  const {notify} = useSharedMensagemModalProvider();
  const {data, flFetching} = useAntecipacao();
  // During a reload the button stays, so that nothing moves while the student taps.
  if (flFetching && !data) return <SharedListagemPlaceHolderComponent />;

  const onPress = () => {
    // Comes before the message can end the handler, because a tap that leads nowhere must also
    // keep `FinanceiroScreen` from changing tabs by itself.
    onToque();
    // A failure goes before the server's text, since the figures may then be mere zeros. Otherwise
    // a non-empty message from the check blocks the way, and a missing or empty one lets the
    // student through.
    const dsMensagem = !data || data.flErro ? FALHA : data.dadosCheckAntecipacao?.message;
    if (dsMensagem) return notify('ATENÇÃO!', dsMensagem);
    navigate('FinanceiroDescontoPorAntecipacaoScreen', {
      dadosCheckAntecipacao: data?.dadosCheckAntecipacao,
    });
  };
  // `as const` keeps `bold` a literal type; as a plain string it wouldn't fit the text style.
  const destaque = {
    color: colors.isDarkMode ? colors.onSurface : colors.primary,
    fontWeight: 'bold',
  } as const;
  // After a failed load the card still appears, with 0 instalments, and the tap explains why.
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <View style={styles.linha}>
        <SharedTextoBody1Component>Você possui </SharedTextoBody1Component>
        <Badge style={[styles.quantidade, {backgroundColor: colors.primary}]}>{data?.qtParcelas ?? 0}</Badge>
        <SharedTextoBody1Component> mensalidades futuras!</SharedTextoBody1Component>
      </View>
      <View style={[styles.linha, styles.oferta]}>
        <SharedTextoBody1Component>{`Total ${formatCurrency(data?.vlTotal ?? 0)}`}</SharedTextoBody1Component>
        <SharedTextoBody1Component style={destaque}>Antecipe com desconto!</SharedTextoBody1Component>
      </View>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  quantidade: {alignSelf: 'center', color: Colors.white},
  oferta: {justifyContent: 'space-between', columnGap: 10, marginTop: 6},
});
