/*
 * Shows the total debt, a summary of the overdue charges, one card for each renegotiation option
 * and a WhatsApp button. What is expanded isn't kept in the list: `useAbertos` holds it, the
 * caller passes it in as `abertos`, and the taps go back through its two toggles. Choosing an
 * option is left to `onCardPress`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {emReais} from '../../sums/centavos';
import type {OpcaoRenegociacao} from '../opcoes';
import {renegociacaoLog} from '../renegociacaoLog';
import {BotaoWhatsApp} from './BotaoWhatsApp';
import {CartaoDaOpcao} from './CartaoDaOpcao';
import {ResumoParcelasAtraso} from './ResumoParcelasAtraso';
import {totalDasParcelas} from './valorDaParcela';

/** Kept above the list, which is unmounted while the student simulates instalments. */
export function useAbertos() {
  // Holds the `index` of each open option, not its position on screen, so several cards can be
  // open at once.
  const [cartoes, setCartoes] = useState<readonly number[]>([]);
  const [flResumo, setResumo] = useState(false);
  return {
    cartoes,
    flResumo,
    // Works from the latest state, so two quick taps both count. With `[0, 2]` open, toggling 2
    // leaves `[0]`, and toggling 1 then gives `[0, 1]`.
    toggleCard: (index: number) =>
      setCartoes(antes => (antes.includes(index) ? antes.filter(um => um !== index) : [...antes, index])),
    // Takes the state wanted rather than flipping the present one, so the log and the summary get
    // the same value.
    toggleResumo: (flAberto: boolean) => {
      renegociacaoLog.alternouResumoParcelas(flAberto);
      setResumo(flAberto);
    },
  };
}

interface Props {
  parcelas: readonly DebitoNegociavel[];
  opcoes: readonly OpcaoRenegociacao[];
  abertos: ReturnType<typeof useAbertos>;
  onCardPress: (opcao: OpcaoRenegociacao) => void;
}

export function ListaDeOpcoes({parcelas, opcoes, abertos, onCardPress}: Props) {
  return (
    <View style={styles.lista}>
      <View>
        <SharedTextoBody1Component>Valor total da dívida</SharedTextoBody1Component>
        <SharedTextoH4Component style={styles.total}>
          {formatCurrency(emReais(totalDasParcelas(parcelas)))}
        </SharedTextoH4Component>
      </View>
      <ResumoParcelasAtraso parcelas={parcelas} expanded={abertos.flResumo} onToggle={abertos.toggleResumo} />
      {opcoes.map(opcao => (
        <CartaoDaOpcao
          key={opcao.index}
          opcao={opcao}
          flAberto={abertos.cartoes.includes(opcao.index)}
          onToggle={() => abertos.toggleCard(opcao.index)}
          onPress={() => onCardPress(opcao)}
        />
      ))}
      <BotaoWhatsApp />
    </View>
  );
}

const styles = StyleSheet.create({lista: {gap: 16}, total: {letterSpacing: 1}});
