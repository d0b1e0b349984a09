/*
 * Offers the two actions of an agreement tab, each opening its own bottom sheet: one to review the
 * payments and generate the proposal, the other to see the charges behind the amount. The
 * agreement comes from the tab, while the debt and the sending come from the context.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {AcordoDetalhesComponent} from './AcordoDetalhesComponent';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {AcordoPropostaComponent} from './AcordoPropostaComponent';
import type {Acordo} from './prepararAcordo';

interface Props {
  acordo?: Acordo;
  /**
   * Blocks only the proposal; the details can be opened regardless.
   */
  disableGerarProposta: boolean;
}

export function AcordoAcoesPropostaComponent({acordo, disableGerarProposta}: Props) {
  const {divida, gerarProposta, flGerando} = useAcordoOnlineContextService();
  const propostaRef = useRef<BottomSheetRef>(null);
  const detalhesRef = useRef<BottomSheetRef>(null);
  // Held here and passed down, so that it doesn't depend on the sheet's content staying mounted.
  // Each tab renders its own copy of this component, so a tick in one tab doesn't count in the
  // other.
  const [flCiente, setFlCiente] = useState(false);
  return (
    <View style={styles.botoes}>
      <SharedButtonComponent
        style={styles.botao}
        disabled={disableGerarProposta}
        onPress={() => propostaRef.current?.open()}>
        Gerar proposta
      </SharedButtonComponent>
      <SharedButtonComponent mode="outlined" style={styles.botao} onPress={() => detalhesRef.current?.open()}>
        Detalhar valor
      </SharedButtonComponent>
      <SharedBottomSheetComponent
        ref={propostaRef}
        component={AcordoPropostaComponent}
        componentProps={{
          pagamentos: acordo?.pagamentos ?? [],
          flCiente,
          setFlCiente,
          flGerando,
          // Does nothing without an agreement, for which the sheet gets an empty list of payments.
          onGerar: () => acordo && void gerarProposta(acordo.proposta),
        }}
        maxHeight={0.8}
      />
      <SharedBottomSheetComponent
        ref={detalhesRef}
        component={AcordoDetalhesComponent}
        componentProps={{boletos: divida.data?.boletos}}
        maxHeight={0.8}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  botao: {flexGrow: 1},
});
