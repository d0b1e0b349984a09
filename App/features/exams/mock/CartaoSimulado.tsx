/*
 * Shows one mock exam as a card whose border colour follows its status. The caller decides what
 * can be done with it: a handler that is passed in brings its button along, and one that is left
 * out removes it. The notices about an expired start and a transition depend on the exam's own
 * flags instead.
 */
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
  onIniciar?: () => void;
  onGabarito?: () => void;
}

/**
 * Tapping anywhere on the card does the same as its start button. Without onIniciar the card
 * doesn't react, though the answer key button still works.
 */
export const CartaoSimulado = ({simulado, onIniciar, onGabarito}: Props) => (
  // Otherwise screen readers would read the card as one button, and couldn't reach the buttons inside it.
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
