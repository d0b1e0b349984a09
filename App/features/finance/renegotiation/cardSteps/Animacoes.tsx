/*
 * Provides the two animated figures of the card steps: a card that sways for as long as it is
 * shown, and a check mark that pops in once. Both go through one wrapper, which turns keyframes, a
 * duration and a repeat count into the animation styles of Reanimated.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {type CSSAnimationKeyframes, useReducedMotion} from 'react-native-reanimated';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedSucessoCheckComponent} from '@/shared/steps/SharedSucessoCheckComponent';

export const AnimacaoDoCartao = () => (
  <Animacao quadros={BALANCO} segundos={3} vezes="infinite">
    <SharedIconComponent type="MaterialCommunityIcons" name="credit-card-outline" size={140} />
  </Animacao>
);

export const AnimacaoDeSucesso = () => (
  <Animacao quadros={CHEGADA} segundos={0.6} vezes={1}>
    <SharedSucessoCheckComponent tamanho={160} />
  </Animacao>
);

interface Props {
  quadros: CSSAnimationKeyframes;
  segundos: number;
  vezes: number | 'infinite';
  children: ReactNode;
}

function Animacao({quadros, segundos, vezes, children}: Props) {
  // With reduced motion no animation style is set, so the figure simply stands there at full size
  // and opacity.
  const flParada = useReducedMotion();
  return (
    <Animated.View
      style={[
        styles.figura,
        !flParada && {
          animationName: quadros,
          animationDuration: `${segundos}s`,
          animationIterationCount: vezes,
          animationTimingFunction: 'ease-in-out',
        },
      ]}>
      {children}
    </Animated.View>
  );
}

/**
 * The first and last frames are equal, so the endless loop restarts without a jump.
 */
const BALANCO: CSSAnimationKeyframes = {
  '0%': {transform: [{translateY: 0}, {rotate: '0deg'}]},
  '50%': {transform: [{translateY: -12}, {rotate: '-4deg'}]},
  '100%': {transform: [{translateY: 0}, {rotate: '0deg'}]},
};
/**
 * After 70% of 0.6 s, at about 0.42 s, the figure is slightly too large, and then it settles at
 * its normal size.
 */
const CHEGADA: CSSAnimationKeyframes = {
  '0%': {opacity: 0, transform: [{scale: 0.4}]},
  '70%': {opacity: 1, transform: [{scale: 1.1}]},
  '100%': {opacity: 1, transform: [{scale: 1}]},
};

const styles = StyleSheet.create({figura: {width: '100%', alignItems: 'center'}});
