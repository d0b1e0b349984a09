/*
 * Lists the details of one charge as rows of label and value, and adds an invoice link once the
 * charge is paid. The rows are built as a plain object first and rendered in one loop, which skips
 * those without a value. The invoice address is not part of the charge: it is requested when the
 * user presses the link, and every way of not getting it ends in the same alert.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {avaApi} from '@/api/ava/AvaApi';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {busyState} from '@/shared/buttons/busyState';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {StatusCobranca} from '../public/StatusCobranca';
import {type CobrancaComStatus, nomeDoTipo, rotuloDoAcordo, tipoPagamento} from './cobranca';

export function DadosDaCobranca({item}: {item: CobrancaComStatus}) {
  const {mes, ano, dataPgto, dataBaixa, totalEncargos, valorComDescontoAntecipado} = item;
  // Here `key` is the status text shown in lower case, not a React key. The whole status row is
  // left out for a charge marked flEncerrada, since its last known status may no longer hold.
  const {key, color, icon} = StatusCobranca[item.status];
  // Code '0' is a non-empty text and so truthy, which is why its row needs an explicit exclusion
  // below.
  const tipo = tipoPagamento(item);
  // The order of the keys is the order of the rows, and the labels double as React keys, so they
  // must stay unique. A falsy value removes its row: a month without a year shows no
  // "Competência", and a total of 0 shows no "Encargos".
  const dados = {
    'Tipo de cobrança': nomeDoTipo(item),
    Competência: mes && ano && `${mes}/${ano}`,
    'Data de pagamento': dataPgto,
    'Tipo Pgto': tipo !== '0' && tipo,
    'Tipo acordo': rotuloDoAcordo(item),
    'Data da baixa': dataBaixa,
    Encargos: totalEncargos && formatCurrency(totalEncargos),
    'Valor (pgto. antecipado)': valorComDescontoAntecipado && formatCurrency(valorComDescontoAntecipado),
  };
  return (
    <View>
      {!item.flEncerrada && (
        <View style={styles.linha}>
          <SharedTextoBody1Component style={styles.rotulo}>Situação de pagamento</SharedTextoBody1Component>
          <View style={styles.status}>
            <SharedTextoBody1Component>{key.toLowerCase()}</SharedTextoBody1Component>
            <SharedIconComponent type="MaterialCommunityIcons" name={icon} size={30} color={color} />
          </View>
        </View>
      )}
      {Object.entries(dados).map(
        ([rotulo, valor]) =>
          Boolean(valor) && (
            <View key={rotulo} style={styles.linha}>
              <SharedTextoBody1Component style={styles.rotulo}>{rotulo}</SharedTextoBody1Component>
              <SharedTextoBody1Component textAlign="right" style={styles.valor}>
                {valor}
              </SharedTextoBody1Component>
            </View>
          ),
      )}
      {item.status === 'PAGO' && <NotaFiscal item={item} />}
    </View>
  );
}

/**
 * A separate component, so that its hooks run only for paid charges.
 */
function NotaFiscal({item: {cobranca}}: {item: CobrancaComStatus}) {
  const {getCobrancaNfe} = avaApi();
  const isOnTop = useOnTop();
  const {send, flEnviando} = useSend(async () => {
    // Without a charge number nothing is requested, and the undefined answer leads to the alert
    // below.
    const answer = cobranca ? await getCobrancaNfe(cobranca) : undefined;
    // The user may have moved on during the request. The result is then dropped, so neither the
    // invoice nor the alert comes up.
    if (!isOnTop()) return;
    // Only the first entry counts. A failed answer or an empty list leaves the address undefined.
    const dsUrl = answer?.ok ? answer.data?.[0]?.LINK_RPS : undefined;
    // A missing address short-circuits, so links.open only gets a real one. If opening it reports
    // failure, the same alert appears.
    if (!dsUrl || !(await links.open(dsUrl)))
      dialog.alert('Atenção', 'Nota Fiscal para este pagamento não está disponível no momento.');
  });
  return (
    <View style={styles.linha}>
      <SharedTextoBody1Component style={styles.rotulo}>Nota fiscal</SharedTextoBody1Component>
      <TouchableOpacity
        accessibilityRole="link"
        {...busyState(flEnviando)}
        style={styles.nota}
        onPress={() => void send()}>
        {flEnviando && <SharedActivityIndicatorComponent size={16} />}
        <SharedTextoBody1Component style={styles.link}>Visualizar NF</SharedTextoBody1Component>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 6,
  },
  status: {flexDirection: 'row', alignItems: 'center', gap: 6},
  // Otherwise a long label in large text would leave no room for the value.
  rotulo: {flexShrink: 1},
  valor: {flexShrink: 1},
  nota: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 48},
  link: {textDecorationLine: 'underline'},
});
