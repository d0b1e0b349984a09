/*
 * Picks the content of the confirmation sheet by the payment type. "P" leads to a breakdown of the
 * amount, other types lead to a list of instalments to choose from. Both contents receive the same
 * props and end by calling `confirmar` with one instalment.
 */
import {StyleSheet, View} from 'react-native';

import {Metrics} from '@/theme/Metrics';
import type {FormaPagamentoAntecipacao, ParcelaAntecipacao} from './antecipacao';
import {CabecalhoDaFolha} from './CabecalhoDaFolha';
import {FinanceiroDescontoPorAntecipacaoDetalhamentoComponent} from './FinanceiroDescontoPorAntecipacaoDetalhamentoComponent';
import {FinanceiroDescontoPorAntecipacaoSelecioneParcelasComponent} from './FinanceiroDescontoPorAntecipacaoSelecioneParcelasComponent';

export interface ConfirmacaoProps {
  forma: FormaPagamentoAntecipacao;
  /** Before the discount. */
  valorTotal: number;
  flEnviando: boolean;
  confirmar: (parcela: ParcelaAntecipacao) => void;
}

/**
 * `forma` is optional only here, since the sheet exists before a way to pay has been chosen. The
 * contents rely on having one, which the early return ensures.
 */
interface Props extends Omit<ConfirmacaoProps, 'forma'> {
  forma?: FormaPagamentoAntecipacao;
  onFechar: () => void;
}

export function ConfirmacaoDaForma({forma, onFechar, ...props}: Props) {
  if (!forma) return null;
  const flPix = forma.paymentType === 'P';
  return (
    <View style={styles.folha}>
      <CabecalhoDaFolha titulo={flPix ? 'Detalhamento' : 'Selecione as parcelas'} onFechar={onFechar} />
      {flPix ? (
        <FinanceiroDescontoPorAntecipacaoDetalhamentoComponent forma={forma} {...props} />
      ) : (
        <FinanceiroDescontoPorAntecipacaoSelecioneParcelasComponent forma={forma} {...props} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({folha: {gap: 16, padding: Metrics.marginMaxima, paddingTop: 0}});
