/*
 * Shows the first fee and the two ways of paying it. `useFormaDePagamento` loads the way to pay,
 * whose amounts are displayed here and which `usePagamento` needs for both buttons. A failed load
 * replaces the whole step with a retry view.
 */
import {StyleSheet, View} from 'react-native';

import {isNotNullOrEmpty} from '@/core/texts/values';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import type {PropsDaEtapa} from '../../timeline/EtapaTimelineCaptacao';
import {TextoDaEtapa} from '../../timeline/TextoDaEtapa';
import {useFormaDePagamento} from './useFormaDePagamento';
import {usePagamento} from './usePagamento';

export function PagamentoDisponivel(props: PropsDaEtapa) {
  // `forma` is undefined while loading, and also after a successful answer without rows, so the
  // code below has to cope with its absence.
  const formas = useFormaDePagamento(props.inscricao);
  const forma = formas.data;
  const {flFetchingBoleto, flFetchingCartao, onBoletoClick, onCartaoClick} = usePagamento(props, forma);
  const {notify} = useSharedMensagemModalProvider();
  // The later fees are told only on request, in a message, so that the large amount on the step is
  // the one due now.
  const onDemaisParcelasClick = () =>
    notify('Demais parcelas', `As demais mensalidades são de R$ ${forma?.vlDemaisMensalidades}`);
  // Shared by both buttons, so they are enabled and disabled together. Spread before the
  // individual props, which would win over a value of the same name.
  const botao = {
    isOnBlue: true,
    mode: 'outlined',
    // Until the campaigns are loaded, the fee may turn out to be free.
    disabled: !forma || !props.rowData.flCampanhasConsultadas,
    style: styles.botao,
  } as const;
  // Comes after the hooks, whose order must not depend on the outcome of the load.
  if (formas.hasFailed)
    return (
      <LoadFailure
        load={formas}
        defaultFailureText="Não foi possível carregar os dados"
        textColor={Colors.white}
      />
    );
  // Each amount appears only if it has a value, so during the load the buttons stand alone and
  // disabled. The boleto button drops its text while fetching, and the accessibility label keeps
  // its name for screen readers.
  return (
    <View style={styles.conteudo}>
      {isNotNullOrEmpty(forma?.vlPrimeiraMensalidade) && (
        <TextoDaEtapa style={styles.valor}>R$ {forma?.vlPrimeiraMensalidade}</TextoDaEtapa>
      )}
      {isNotNullOrEmpty(forma?.vlDemaisMensalidades) && (
        <TouchableDebounce onPress={onDemaisParcelasClick} style={styles.toque}>
          <TextoDaEtapa style={styles.link}>Demais parcelas</TextoDaEtapa>
        </TouchableDebounce>
      )}
      <View style={styles.botoes}>
        <SharedButtonComponent
          {...botao}
          accessibilityLabel="Boleto"
          icon="barcode"
          loading={flFetchingBoleto}
          textColor={flFetchingBoleto ? Colors.amber : undefined}
          onPress={onBoletoClick}>
          {!flFetchingBoleto && 'Boleto'}
        </SharedButtonComponent>
        <SharedButtonComponent
          {...botao}
          icon="credit-card"
          loading={flFetchingCartao}
          onPress={onCartaoClick}>
          Cartão
        </SharedButtonComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {gap: 4},
  valor: {fontSize: moderateScale(24), fontWeight: 'bold'},
  toque: {minHeight: 48, justifyContent: 'center', alignSelf: 'flex-start'},
  link: {textDecorationLine: 'underline'},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  botao: {flexGrow: 1, flexBasis: 110},
});
