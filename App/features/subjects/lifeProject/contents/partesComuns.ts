/*
 * Supplies the pieces that the course modules share: a block opening the graded activities of one
 * week, and the sections that close a module's list.
 */
import {Arquivos, AtividadesAvaliativas, Forum} from '../../menu/conteudos';
import type {BlocoConteudoVyra, SecaoVyra} from './BlocoConteudoVyra';

/**
 * Holds no title or text, so that it can be spread into a block that has its own.
 */
export const atividades = (cdSemana: string): BlocoConteudoVyra => ({
  componente: AtividadesAvaliativas,
  propsComponente: {cdSemana},
});

export const secoesFinais: readonly SecaoVyra[] = [
  {
    dsTitulo: 'Arquivos',
    cdBackgroundColor: '#324B4F',
    cdIcone: 'file-multiple',
    componente: Arquivos,
    propsComponente: {planoEnsino: null},
  },
  {
    dsTitulo: 'Sala do Café',
    cdBackgroundColor: '#324B4F',
    cdIcone: 'coffee',
    componente: Forum,
    propsComponente: {isBuscarComoSalaDoCafe: true},
  },
];
