/*
 * Lists the charges that make up a debt, each with its month, due date, amounts and description,
 * or a short notice if there are none.
 */
import {StyleSheet, View} from 'react-native';

import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Metrics} from '@/theme/Metrics';

/**
 * Label and field name of each amount, in display order. `as const` keeps the field names as
 * literal types, so that `boleto[campo]` is checked; a further amount needs only another row here.
 */
const VALORES = [
  ['Valor Original', 'vl_original'],
  ['Valor Bolsa', 'vl_bolsa'],
  ['Valor Juros', 'vl_juros'],
  ['Valor Multa', 'vl_multa'],
  ['Valor Total', 'vl_total'],
] as const;

/**
 * A missing amount is shown as zero. `descricoes` may be one text or a list: "a" gives one line,
 * ["a", "b"] gives two, and null gives none, because the empty list in its place disappears in
 * `flat`.
 */
export function AcordoDetalhesComponent({boletos}: {boletos?: DebitoNegociavel[] | null}) {
  // The list may be null or absent, for instance before the debt has loaded, and then counts as
  // empty.
  const cobrancas = recordsOf(boletos);
  if (!cobrancas.length)
    return <SemConteudoComponent exibirIcone={false} texto="Não há detalhes para esta cobrança." />;
  return (
    <View style={styles.folha}>
      {cobrancas.map((boleto, posicao) => (
        <SharedContainerListagemComponent key={posicao} containerStyle={styles.cobranca}>
          <SharedTextoSpanComponent style={styles.negrito}>
            #{boleto.cobranca} - {boleto.mes}/{boleto.ano}
          </SharedTextoSpanComponent>
          <SharedTextoCaptionComponent>Data do Vencimento {boleto.dt_vencimento}</SharedTextoCaptionComponent>
          {VALORES.map(([rotulo, campo]) => (
            <View key={campo} style={styles.linha}>
              <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
              <SharedTextoCaptionComponent>{formatCurrency(boleto[campo] ?? 0)}</SharedTextoCaptionComponent>
            </View>
          ))}
          <SharedTextoSpanComponent style={styles.negrito}>Descrição</SharedTextoSpanComponent>
          {[boleto.descricoes ?? []].flat().map((descricao, linha) => (
            <SharedTextoCaptionComponent key={linha}>{descricao}</SharedTextoCaptionComponent>
          ))}
        </SharedContainerListagemComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.marginMaxima},
  cobranca: {gap: 6},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between'},
  negrito: {fontWeight: 'bold'},
});
