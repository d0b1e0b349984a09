/*
 * Renders a document's status as a small tinted label, taking text and colour from a fixed table
 * and falling back to textoDoStatus in grey.
 */
import {StyleSheet, View} from 'react-native';

import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {textoDoStatus} from './textoDoStatus';

const CINZA = '#7f7f7f';

/**
 * The undefined in the value type makes the compiler demand a fallback for statuses that aren't
 * listed.
 */
const aspectos: Record<string, {texto: string; cor: string} | undefined> = {
  PENDENTE: {texto: 'Pendente', cor: Colors.amber},
  AGUARDANDO_RESPONSAVEL: {texto: 'Aguardando responsável', cor: CINZA},
  ASSINADO: {texto: 'Assinado', cor: Colors.apple},
  RECUSADO: {texto: 'Recusado', cor: Colors.fire},
};

export function ChipDoStatus({status}: Pick<DocumentoAssinatura, 'status'>) {
  // Keys must match exactly: 'ASSINADO' gives the green entry, while 'Não Entregue' has none and
  // gets textoDoStatus in grey.
  const {texto, cor} = aspectos[status ?? ''] ?? {texto: textoDoStatus(status), cor: CINZA};
  // The suffix 26 is hex alpha, about 15%: '#7f7f7f' becomes '#7f7f7f26'. Colours in the table
  // therefore need six hex digits.
  return (
    <View style={[styles.chip, {backgroundColor: `${cor}26`}]}>
      <SharedTextoCaptionComponent cor={cor} style={styles.texto}>
        {texto}
      </SharedTextoCaptionComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {alignSelf: 'flex-start', marginTop: 8, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12},
  texto: {fontWeight: '600'},
});
