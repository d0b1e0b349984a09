import {Pressable, StyleSheet} from 'react-native';

import type {AgendamentoSimuladoEnade} from '../../../api/main/agendamentoTypes';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '../../../shared/lists/SharedContainerListagemComponent';
import {Colors} from '../../../theme/Colors';
import {
  AvisoDeTransicao,
  BotaoRealizar,
  corDoStatus,
  DadosDaAvaliacao,
  InicioExpirado,
} from '../public/partesDaAvaliacao';

interface Props {
  simulado: AgendamentoSimuladoEnade;
  /** Absent where it can't be started. */
  onIniciar?: () => void;
  /** Absent where there is no answer key. */
  onGabarito?: () => void;
}

export const CartaoSimulado = ({simulado, onIniciar, onGabarito}: Props) => (
  // The buttons say the same to a screen reader, which could reach none of them within a row that is one itself.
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
