/*
 * Lets the student try out an agreement in instalments: a down payment, a number of instalments
 * and the resulting table of payments. It keeps no state of its own. Each edit goes to the caller
 * through `onEntradaChange` or `onParcelaChange`, and the new `simulacao` that comes back redraws
 * the limits, the total and the table. The agreement can be asked for only with a valid down
 * payment and a number of instalments.
 */
import {StyleSheet, View} from 'react-native';

import {formatCurrency} from '@/core/texts/formatCurrency';
import {maskMoney} from '@/core/texts/masks';
import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {emReais} from '../../sums/centavos';
import {simularPagamentos} from '../../sums/parcelamento';
import {TabelaDePagamentos} from '../../TabelaDePagamentos';
import {isEntradaValida, moeda, type OpcaoDeParcelas, type SimulacaoParcelamento} from '../simulacao';

interface Props {
  simulacao: SimulacaoParcelamento;
  /**
   * Gets the text as the field's mask leaves it, so turning it into an amount is up to the caller.
   */
  onEntradaChange: (texto: string) => void;
  onParcelaChange: (parcelas: number) => void;
  onGerarAcordo: () => void;
  onVoltar: () => void;
}

export function SimulacaoDoBoleto({simulacao, ...acoes}: Props) {
  // `entrada` is in centavos, hence `emReais` before it is formatted. `parcelas` may be unset, and
  // the table is then worked out for 0 instalments.
  const {entrada, entradaMinima, entradaMaxima, total, parcelas, opcoesParcelas} = simulacao;
  // Decides the field's error mark, the message below it and the button together. The message only
  // asks whether the down payment is under the minimum and calls anything else too high. With
  // limits of 10000 and 50000 centavos, 8000 is reported as below and the minimum is shown; 60000
  // as above, with the maximum.
  const flValida = isEntradaValida(simulacao);
  // A down payment within the limits isn't enough: with no number of instalments, or 0, the button
  // stays disabled.
  const flDesativado = !flValida || !parcelas;
  return (
    <View style={styles.painel}>
      <Appeared />
      <SharedTextoH6Component accessibilityRole="header">
        Negociação Parcelada - Simulação
      </SharedTextoH6Component>
      <View style={styles.campo}>
        <SharedTextoCaptionComponent>ENTRADA</SharedTextoCaptionComponent>
        <CustomTextInput
          mode="outlined"
          placeholder="Entrada *"
          accessibilityLabel="Entrada"
          mask={maskMoney}
          value={formatCurrency(emReais(entrada))}
          error={!flValida}
          onChangeText={acoes.onEntradaChange}
        />
        <SharedTextoCaptionComponent>
          {`mín. ${moeda(entradaMinima)} máx. ${moeda(entradaMaxima)}`}
        </SharedTextoCaptionComponent>
        {!flValida && (
          <SharedTextoCaptionComponent cor={Colors.redRibbon} accessibilityLiveRegion="polite">
            {`Valor de entrada está ${entrada < entradaMinima ? 'abaixo' : 'acima'} do permitido de `}
            <SharedTextoCaptionComponent cor={Colors.redRibbon} style={styles.negrito}>
              {moeda(entrada < entradaMinima ? entradaMinima : entradaMaxima)}
            </SharedTextoCaptionComponent>
          </SharedTextoCaptionComponent>
        )}
      </View>
      <View style={styles.campo}>
        <SharedTextoCaptionComponent>QUANTIDADE DE PARCELAS</SharedTextoCaptionComponent>
        <CustomSelectMenu<OpcaoDeParcelas, number>
          data={opcoesParcelas}
          value={parcelas}
          placeholder="Selecione a quantidade de parcelas"
          onChangeText={acoes.onParcelaChange}
        />
      </View>
      <SharedTextoBody1Component>
        {'Valor total: '}
        <SharedTextoBody1Component style={styles.negrito}>{moeda(total)}</SharedTextoBody1Component>
      </SharedTextoBody1Component>
      <View style={styles.campo}>
        <SharedTextoCaptionComponent>SIMULAÇÃO DAS PARCELAS</SharedTextoCaptionComponent>
        <TabelaDePagamentos
          colunas={['Vencimento', 'Descrição', 'Valor']}
          pagamentos={simularPagamentos(simulacao, parcelas ?? 0, simulacao.diasAteVencer)}
          flComZerados
        />
      </View>
      <View style={styles.botoes}>
        <SharedButtonComponent
          disabled={flDesativado}
          buttonColor={AZUL}
          style={[styles.botao, flDesativado && styles.apagado]}
          labelStyle={styles.rotulo}
          onPress={acoes.onGerarAcordo}>
          Gerar Acordo
        </SharedButtonComponent>
        <SharedButtonComponent
          mode="outlined"
          buttonColor={Colors.white}
          textColor={AZUL}
          style={[styles.botao, styles.voltar]}
          onPress={acoes.onVoltar}>
          Voltar
        </SharedButtonComponent>
      </View>
    </View>
  );
}

/**
 * Has to stay above `styles`, which reads it while the module loads. The component may use it from
 * further up because it reads it only on render.
 */
const AZUL = '#005b8e';

const styles = StyleSheet.create({
  painel: {gap: 16},
  campo: {gap: 4},
  negrito: {fontWeight: 'bold'},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  botao: {flexGrow: 1, flexBasis: 130},
  apagado: {backgroundColor: '#9bb7c9'},
  rotulo: {color: Colors.white},
  voltar: {borderColor: AZUL},
});
