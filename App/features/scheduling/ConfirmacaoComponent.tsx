/*
 * Lays out the body of a confirmation: a title block, whatever the caller passes as children, and
 * a row with a refusing and an accepting button. It keeps no state. Both presses go straight to
 * the caller, which decides what closes and reports a running request through `flOcupado`.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';

interface Props {
  dsTitulo: string;
  dsTituloFalado?: string;
  dsSubtitulo: string;
  children: ReactNode;
  onNao: () => void;
  onSim: () => void;
  /**
   * Reaches only the accepting button, as its loading state. The refusing button is not told about
   * the request, so a caller must expect `onNao` while it is still busy.
   */
  flOcupado: boolean;
  dsNao?: string;
  dsSim?: string;
  /**
   * Has no default here, unlike `corDoSim`, so without it the outlined button receives an
   * undefined colour.
   */
  corDoNao?: string;
  corDoSim?: string;
}

export function ConfirmacaoComponent({
  dsTitulo,
  dsTituloFalado,
  dsSubtitulo,
  children,
  onNao,
  onSim,
  flOcupado,
  dsNao = 'Não',
  dsSim = 'Sim',
  corDoNao,
  corDoSim = Colors.cello,
}: Props) {
  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent dsTitulo={dsTitulo} spokenTitle={dsTituloFalado} dsSubtitulo={dsSubtitulo} />
      {children}
      <View style={styles.botoes}>
        <SharedButtonComponent mode="outlined" cor={corDoNao} onPress={onNao} style={styles.botao}>
          {dsNao}
        </SharedButtonComponent>
        <SharedButtonComponent
          buttonColor={corDoSim}
          loading={flOcupado}
          onPress={onSim}
          style={styles.botao}>
          {dsSim}
        </SharedButtonComponent>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  botoes: {flexDirection: 'row', gap: 10, marginTop: 20},
  botao: {flex: 1},
});
