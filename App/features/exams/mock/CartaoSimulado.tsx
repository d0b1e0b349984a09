import {Pressable, StyleSheet} from 'react-native';

import type {AgendamentoSimuladoEnade} from '@/api/main/agendamentoTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {Colors} from '@/theme/Colors';
import {
  AvisoDeTransicao,
  BotaoRealizar,
  corDoStatus,
  DadosDaAvaliacao,
  InicioExpirado,
} from '../public/partesDaAvaliacao';

interface Props {
  simulado: AgendamentoSimuladoEnade;
  /** Missing if the student can't start the mock exam. */
  onIniciar?: () => void;
  /** Missing if the student may not see an answer key. */
  onGabarito?: () => void;
}

export const CartaoSimulado = ({simulado, onIniciar, onGabarito}: Props) => (
  // Hides the pressable card itself from screen readers. Otherwise they would read the card as a single button, and
  // the buttons inside it couldn't be reached. The last button in the card does the same as a tap on the card.
  <Pressable accessible={false} tabIndex={-1} onPress={onIniciar}>
    <SharedContainerListagemComponent
      borderColor={corDoStatus(simulado.dsStatus)}
      containerStyle={styles.conteudo}>
      <DadosDaAvaliacao avaliacao={simulado} />
      {onGabarito && (
        <SharedButtonComponent buttonColor={Colors.green} onPress={onGabarito}>
          Visualizar Gabarito
        </SharedButtonComponent>
      )}
      {onIniciar && <BotaoRealizar onPress={onIniciar} />}
      {Boolean(simulado.flTempoExcedido) && <InicioExpirado />}
      {Boolean(simulado.flTransicao) && <AvisoDeTransicao />}
    </SharedContainerListagemComponent>
  </Pressable>
);

const styles = StyleSheet.create({conteudo: {gap: 8}});
