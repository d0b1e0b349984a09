/*
 * Shows how the exam ended: a placeholder while the result is fetched, a failure, congratulations,
 * or the offer of another attempt. Which one appears depends on `resultado` alone, checked in that
 * order.
 */
import {StyleSheet, View} from 'react-native';

import {ParabensCaptacao} from '@/Assets/Graphics/Images/recrutamento/ParabensCaptacao';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoIntroPlaceHolderComponent} from '@/shared/lists/SharedTextoIntroPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {ERRO_AO_CARREGAR} from '../erroAoCarregar';
import type {EstadoDoVestibular} from './useCaptacaoVestibularScreenState';

interface Props {
  vestibular: EstadoDoVestibular;
  nome?: string;
}

/** Without a result no new attempt is offered: it would discard an exam that may have been passed. */
export function ResultadoDoVestibular({vestibular, nome = ''}: Props) {
  // `onReiniciarProvaPress` prepares a new attempt and, if that succeeds, opens its first
  // question; `flPreparando` lets the button show that this is under way. `onContinuarPress`
  // leaves the exam screen.
  const {resultado, flPreparando, onReiniciarProvaPress, onContinuarPress} = vestibular;
  // Checked first, so that no earlier result or failure shows while a new fetch is running.
  if (resultado.flFetching) return <SharedTextoIntroPlaceHolderComponent />;
  if (resultado.hasFailed) return <LoadFailure load={resultado} defaultFailureText={ERRO_AO_CARREGAR} />;
  // Any falsy value that gets this far leads to the offer of a new attempt. A missing verdict
  // therefore has to arrive as a failure and not as empty data.
  if (resultado.data)
    return (
      <View style={styles.conteudo}>
        <ParabensCaptacao height={200} style={styles.imagem} />
        <SharedTextoH6Component accessibilityRole="header" textAlign="center">
          Parabéns, {nome}!
        </SharedTextoH6Component>
        <SharedTextoBody1Component textAlign="center">
          Você foi aprovado(a) no Vestibular, estamos quase lá para concluir sua matrícula!
        </SharedTextoBody1Component>
        <SharedButtonComponent onPress={onContinuarPress}>Continuar</SharedButtonComponent>
      </View>
    );
  return (
    <View style={styles.conteudo}>
      <SharedTextoBody1Component>
        Ops! Infelizmente você não atingiu a nota mínima necessária para passar no vestibular que são de 20
        pontos, ou 20% da prova!
      </SharedTextoBody1Component>
      <SharedTextoBody1Component>
        No entanto, não desanime! Você pode realizar a prova quantas vezes achar necessário!
      </SharedTextoBody1Component>
      <SharedButtonComponent loading={flPreparando} onPress={() => void onReiniciarProvaPress()}>
        Tentar novamente
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {gap: 16},
  imagem: {alignSelf: 'center'},
});
