/*
 * Lists the amounts of the student's debt as labelled rows, followed by a row for the discount if
 * there is one. The boletos come from the agreement context, not from the props. The rows and the
 * discount are derived from that same list, so they change together when the debt is loaded again.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {recordsOf} from '@/core/basics/recordsOf';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';
import {useAcordoOnlineContextService} from './AcordoOnlineContextProvider';
import {descontoDaDivida, valoresDaDivida} from './valoresDaDivida';

interface Props {
  /** In per cent. */
  descontoAVista?: number;
}

/**
 * Each `rotulo` from `valoresDaDivida` is also the React key, so two amounts mustn't share a
 * label.
 */
export function AcordoValoresComponent({descontoAVista = 0}: Props) {
  const {colors} = useTemaService();
  // `data` may still be undefined here, hence the optional access.
  const boletos = recordsOf(useAcordoOnlineContextService().divida.data?.boletos);
  // With no `descontoAVista` given, 0 per cent is passed on. The row below needs a result above 0.
  const desconto = descontoDaDivida(boletos, descontoAVista);
  return (
    <View style={styles.bloco}>
      {valoresDaDivida(boletos).map(({rotulo, valor}) => (
        <Linha key={rotulo} rotulo={rotulo}>
          <SharedTextoSpanComponent>{formatCurrency(valor)}</SharedTextoSpanComponent>
        </Linha>
      ))}
      {desconto > 0 && (
        <Linha rotulo="DESCONTO">
          <View style={[styles.etiqueta, {borderColor: colors.onSurface}]}>
            <SharedTextoSpanComponent>{formatCurrency(desconto)}</SharedTextoSpanComponent>
          </View>
        </Linha>
      )}
    </View>
  );
}

/**
 * The label stands on the left and the content on the right; the row wraps if they don't fit side
 * by side.
 */
const Linha = ({rotulo, children}: {rotulo: string; children: ReactNode}) => (
  <View style={styles.linha}>
    <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bloco: {gap: 12},
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center'},
  etiqueta: {borderWidth: 1, borderRadius: 16, paddingVertical: 4, paddingHorizontal: 12},
});
