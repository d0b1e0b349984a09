/*
 * Runs each transition on a named player state and compares the complete result with another named
 * state. Fields that a transition should leave alone are therefore checked as well.
 */
import {type EstadoPlayerAula, estadoPlayerInicial} from '../public/EstadoPlayerAula';
import {entrarEmTelaCheia, expandir, fechar, minimizar, sairDaTelaCheia} from './transicoes';

const aberto: EstadoPlayerAula = {
  ...estadoPlayerInicial,
  flPlayerPrimeiroPlano: true,
  templateUrlAulasConceituais: [{dsLink: 'a'}],
};
/**
 * All four states share the template addresses, so closing the player must keep them.
 */
const estados = {
  fechado: {...aberto, flPlayerPrimeiroPlano: false},
  expandido: {...aberto, flExpandirPlayer: true},
  minimizado: {...aberto, flMinimizado: true},
  telaCheia: {...aberto, flExpandirPlayer: true, flFullScreen: true},
};
type Nome = keyof typeof estados;

// Minimising a closed player must leave it closed, and leaving full screen must end in the
// expanded player even from the minimised state.
test.each<[Nome, string, (antes: EstadoPlayerAula) => EstadoPlayerAula, Nome]>([
  ['expandido', 'minimised', minimizar, 'minimizado'],
  ['fechado', 'minimised', minimizar, 'fechado'],
  ['minimizado', 'expanded', expandir, 'expandido'],
  ['expandido', 'put into full screen', entrarEmTelaCheia, 'telaCheia'],
  ['telaCheia', 'taken out of full screen', sairDaTelaCheia, 'expandido'],
  ['minimizado', 'taken out of full screen at its end', sairDaTelaCheia, 'expandido'],
  ['expandido', 'closed', fechar, 'fechado'],
  ['minimizado', 'closed', fechar, 'fechado'],
  ['telaCheia', 'closed', fechar, 'fechado'],
])('from "%s" the player is %s', (de, _, transicao, para) => {
  expect(transicao(estados[de])).toEqual(estados[para]);
});
