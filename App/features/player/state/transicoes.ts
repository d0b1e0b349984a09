/*
 * Pure functions that derive the next player state from the previous one, so they can be given
 * directly to a React state setter.
 */
import type {EstadoPlayerAula} from '../public/EstadoPlayerAula';

type Transicao = (antes: EstadoPlayerAula) => EstadoPlayerAula;

export const expandir: Transicao = antes => ({
  ...antes,
  flPlayerPrimeiroPlano: true,
  flExpandirPlayer: true,
  flMinimizado: false,
});

/**
 * A closed player gets the same object back, so React sees no change.
 */
export const minimizar: Transicao = antes =>
  antes.flPlayerPrimeiroPlano ? {...antes, flExpandirPlayer: false, flMinimizado: true} : antes;

export const fechar: Transicao = antes => ({
  ...antes,
  flPlayerPrimeiroPlano: false,
  flExpandirPlayer: false,
  flMinimizado: false,
  flFullScreen: false,
  data: undefined,
});

export const entrarEmTelaCheia: Transicao = antes => ({...antes, flFullScreen: true});

export const sairDaTelaCheia: Transicao = antes => ({...expandir(antes), flFullScreen: false});
