/*
 * Asks why a class was disliked and hands the chosen reason to the caller. The choice stays in
 * local state until the send button passes it to `onFechar`, while `onCancelar` is called without
 * a reason. The two callbacks decide what is sent and when the sheet closes; nothing of that
 * happens here.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedRadioGroupComponent} from '@/shared/buttons/SharedRadioGroupComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';

/**
 * 'nenhum' is a text like the other values, so declining to give a reason still counts as a choice
 * and enables the send button. An empty value would leave it disabled.
 */
const motivos = [
  {value: 'nenhum', label: 'Não informar'},
  ...['Professor', 'Conteúdo', 'Lentidão', 'Qualidade da imagem'].map(value => ({value, label: value})),
];

interface Props {
  onFechar: (motivo: string) => void;
  onCancelar: () => void;
}

export function MotivosNaoCurtirComponent({onFechar, onCancelar}: Props) {
  const {colors} = useTemaService();
  // Undefined until an option is tapped, so the send button begins disabled. The check in its
  // `onPress` also narrows the type to the string that `onFechar` needs.
  const [motivoSelecionado, setMotivoSelecionado] = useState<string>();
  return (
    <View style={styles.conteudo}>
      <SharedBottomSheetTitleComponent>Indique o motivo:</SharedBottomSheetTitleComponent>
      <SharedRadioGroupComponent
        opcoes={motivos}
        onExtrairKey={({value}) => value}
        onValueChange={setMotivoSelecionado}
        renderItem={({label}) => (
          <SharedTextoSpanComponent style={{color: colors.onSurface}}>{label}</SharedTextoSpanComponent>
        )}
      />
      <View style={styles.botoes}>
        <SharedButtonComponent mode="outlined" onPress={onCancelar}>
          Cancelar
        </SharedButtonComponent>
        <SharedButtonComponent
          disabled={!motivoSelecionado}
          onPress={() => motivoSelecionado && onFechar(motivoSelecionado)}>
          Enviar
        </SharedButtonComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {paddingHorizontal: Metrics.marginMaxima, paddingBottom: Metrics.marginMaxima},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 12, marginTop: 12},
});
