/*
 * Shows the final sheet of an agreement: the simulated payments, a notice that greets the student,
 * a consent checkbox and the button that requests the proposal. It holds no state of its own. A
 * press on the checkbox goes to the parent through `setFlCiente`, and the new value comes back as
 * `flCiente`, which enables the button.
 */
import {StyleSheet, View} from 'react-native';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {AVISO_DE_REMATRICULA} from '../renegotiation/avisoDeRematricula';
import type {PagamentoSimulado} from '../sums/parcelamento';
import {TabelaDePagamentos} from '../TabelaDePagamentos';

interface Props {
  /**
   * The table leaves out payments that aren't above 0, so this list may be longer than the rows
   * shown.
   */
  pagamentos: PagamentoSimulado[];
  flCiente: boolean;
  /**
   * Receives the negated current value, so the parent must store it, or the checkbox never
   * changes.
   */
  setFlCiente: (flCiente: boolean) => void;
  /**
   * Drives only the button's loading state; `disabled` depends on `flCiente` alone.
   */
  flGerando: boolean;
  onGerar: () => void;
}

export function AcordoPropostaComponent({pagamentos, flCiente, setFlCiente, flGerando, onGerar}: Props) {
  const {colors} = useTemaService();
  const {userDetail} = useGlobalContextService();
  return (
    <View style={styles.folha}>
      <SharedTextoH6Component accessibilityRole="header">ACORDO</SharedTextoH6Component>
      <TabelaDePagamentos colunas={['Vencimento', 'Descrição', 'Valor']} pagamentos={pagamentos} />
      <View style={[styles.aviso, {borderColor: colors.onSurface}]}>
        <SharedTextoSpanComponent>Olá {userDetail?.nmUsuario},</SharedTextoSpanComponent>
        <SharedTextoSpanComponent>{AVISO_DE_REMATRICULA}</SharedTextoSpanComponent>
      </View>
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox="Estou ciente e quero continuar"
        status={flCiente}
        onPress={() => setFlCiente(!flCiente)}
      />
      <SharedButtonComponent disabled={!flCiente} loading={flGerando} onPress={onGerar}>
        Gerar Proposta
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {gap: 20, padding: Metrics.marginMaxima},
  aviso: {gap: 10, padding: 12, borderWidth: 1, borderRadius: 8},
});
