/*
 * Lets the student put together an agreement in instalments by choosing a down payment and a
 * number of instalments. Both choices go to the context, which works out the agreement again and
 * returns it with new limits, options and payments, so no amounts are calculated here.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {formatCurrency} from '@/core/texts/formatCurrency';
import {maskMoney} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {emReais} from '../sums/centavos';
import {AcordoAba} from './AcordoAba';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoSimulacaoComponent} from './AcordoSimulacaoComponent';
import {AcordoValoresComponent} from './AcordoValoresComponent';
import {PARCELADO} from './ofertaDoAcordo';
import type {Acordo, OpcaoDeParcelas} from './prepararAcordo';

/**
 * Uses a space for thousands and a dot for decimals, so that removing "R$" and the spaces leaves a
 * plain number: "R$ 1 234.56" becomes "1234.56".
 */
const maskEntrada = (texto: string) => maskMoney(texto, {unit: 'R$', thousands: ' ', decimal: '.'});

export function AcordoParceladoComponent() {
  const acordo = useAcordoOnlineContextService().acordoDe(PARCELADO);
  return (
    <AcordoAba acordo={acordo}>
      <AcordoValoresComponent />
      {acordo && <EntradaEParcelas acordo={acordo} />}
    </AcordoAba>
  );
}

/**
 * Typing a down payment replaces the whole choice and so drops the chosen instalments, which
 * belonged to the previous amount. Choosing instalments keeps the down payment. The simulation is
 * offered only once an option with a value other than zero is selected.
 */
function EntradaEParcelas({acordo}: {acordo: Acordo}) {
  const {escolha, escolher} = useAcordoOnlineContextService();
  const simulacaoRef = useRef<BottomSheetRef>(null);
  // The minimum is shown until something is typed, for example "150.00" for 150 reais. An emptied
  // field stays empty, because `??` falls back only when there is no choice at all.
  const entrada = escolha.entrada ?? emReais(acordo.oferta.entradaMinima).toFixed(2);
  return (
    <View style={styles.campos}>
      <SharedTextoCaptionComponent>Digite o valor da entrada</SharedTextoCaptionComponent>
      <CustomTextInput
        mode="outlined"
        label="Entrada *"
        placeholder="Entrada *"
        mask={maskEntrada}
        value={entrada}
        onChangeText={texto => escolher({entrada: texto.replace(/R\$|\s/g, '')})}
      />
      <SharedTextoCaptionComponent>
        mín. {formatCurrency(emReais(acordo.oferta.entradaMinima))} máx.{' '}
        {formatCurrency(emReais(acordo.oferta.entradaMaxima))}
      </SharedTextoCaptionComponent>
      <CustomSelectMenu<OpcaoDeParcelas, number>
        placeholder="Selecione uma parcela"
        data={acordo.opcoes}
        value={acordo.escolhida?.value}
        onChangeText={parcelas => escolher(antes => ({...antes, parcelas}))}
      />
      <View style={styles.linha}>
        <SharedTextoCaptionComponent>
          mín. {formatCurrency(emReais(acordo.oferta.parcelaMinima))}
        </SharedTextoCaptionComponent>
        {Boolean(acordo.escolhida?.value) && (
          <SharedButtonComponent mode="text" onPress={() => simulacaoRef.current?.open()}>
            Simulação
          </SharedButtonComponent>
        )}
      </View>
      <SharedBottomSheetComponent
        ref={simulacaoRef}
        component={AcordoSimulacaoComponent}
        componentProps={{pagamentos: acordo.pagamentos}}
        maxHeight={0.8}
      />
    </View>
  );
}

/**
 * The minimum height of `linha` keeps room for the simulation button, so the row doesn't collapse
 * to the height of its caption while the button is absent.
 */
const styles = StyleSheet.create({
  campos: {gap: 10},
  linha: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    minHeight: 48,
  },
});
