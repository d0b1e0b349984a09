/*
 * Shows how a card payment's order is doing after the form has sent it. useStatusDoPedido turns
 * the route's parameters into the current order, a flag for a final decision and the seconds until
 * the next update, and aspectoDoPedido picks the colour and icon. While the order is undecided, a
 * line tells whether a query is running or when the next one follows. The button replaces the
 * screen with FinanceiroScreen.
 */
import {StyleSheet, View} from 'react-native';

import {replace} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoH1Component} from '@/shared/texts/SharedTextoH1Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {aspectoDoPedido} from './pedido';
import {useStatusDoPedido} from './useStatusDoPedido';

/**
 * Indexed directly with the result of aspectoDoPedido, so each value that it returns needs an
 * entry. An undefined icon makes the screen show the activity indicator instead.
 */
const ASPECTO = {
  aprovado: {cor: Colors.green, icone: 'check-circle'},
  falhou: {cor: Colors.redRibbon, icone: 'alert-circle'},
  pendente: {cor: Colors.cello, icone: undefined},
};
/**
 * Appears whenever the order has no text of its own, which includes the time before it has loaded.
 */
const PENDENTE =
  'Seu pagamento encontra-se Pendente. Acompanhe o andamento abaixo ou acesse os pagamentos realizados a qualquer momento.';

export default function FinanceiroPagamentoCartaoVerificacaoStatusScreen({
  route,
}: ScreenProps<'FinanceiroPagamentoCartaoVerificacaoStatusScreen'>) {
  // pedido can still be undefined here, hence the optional access and the fallback 'Processando'
  // below.
  const {pedido, flDecidido, flConsultando, segundos} = useStatusDoPedido(route.params);
  const {cor, icone} = ASPECTO[aspectoDoPedido(pedido)];
  return (
    <ScreenFrame style={styles.pagina}>
      <View style={styles.titulo}>
        {icone ? (
          <SharedIconComponent type="MaterialCommunityIcons" name={icone} size={48} color={cor} />
        ) : (
          <SharedActivityIndicatorComponent size="large" />
        )}
        <SharedTextoH1Component
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          cor={cor}
          style={styles.status}>
          {pedido?.status || 'Processando'}
        </SharedTextoH1Component>
      </View>
      {pedido?.texto ? (
        <View>
          <HtmlView html={pedido.texto} />
        </View>
      ) : (
        <SharedTextoSpanComponent>{PENDENTE}</SharedTextoSpanComponent>
      )}
      {!flDecidido && (
        <SharedTextoSpanComponent>
          {flConsultando ? 'Consultando status...' : `O status será atualizado em ${segundos} segundos`}
        </SharedTextoSpanComponent>
      )}
      <SharedButtonComponent onPress={() => replace('FinanceiroScreen', undefined)}>
        Voltar
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

/**
 * flexShrink lets a long status wrap beside the icon; without it, React Native would let the text
 * run out of the row.
 */
const styles = StyleSheet.create({
  pagina: {gap: 20},
  titulo: {flexDirection: 'row', alignItems: 'center', gap: 12},
  status: {flexShrink: 1},
});
