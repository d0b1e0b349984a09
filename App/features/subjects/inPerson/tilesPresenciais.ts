/*
 * Defines the tiles of the in-person menu: four bimestres, then files, graded activities and the
 * coffee room. A tile names its component together with the props for it, so one component can
 * serve several tiles.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import * as conteudos from '../menu/conteudos';
import type {ItemMenuAtividades} from '../menu/ItemMenuAtividades';

const AulaEstruturada = lazyScreen(() => import('../structuredClasses/AulaEstruturadaComponent'));
/**
 * Has no tile of its own: it is handed to the "Arquivos" tile as the prop planoEnsino.
 */
const PlanoEnsino = lazyScreen(() => import('../inPersonPlan/PlanoEnsinoComponent'));

/**
 * bimestre(1, …) gives a tile labelled "1° BIM". The four share AulaEstruturada and differ in
 * label, colour and numBimestre.
 */
const bimestre = (numBimestre: number, cdBackgroundColor: string): ItemMenuAtividades => ({
  nmItem: `${numBimestre}° BIM`,
  flAtivo: true,
  cdBackgroundColor,
  cdIcone: 'school',
  componente: AulaEstruturada,
  propsComponente: {numBimestre},
});

export const tilesPresenciais: readonly ItemMenuAtividades[] = [
  bimestre(1, '#7C72C4'),
  bimestre(2, '#9D509B'),
  bimestre(3, '#08BED2'),
  bimestre(4, '#5C6DBD'),
  {
    nmItem: 'Arquivos',
    flAtivo: true,
    cdBackgroundColor: '#324B4F',
    cdIcone: 'file-multiple',
    componente: conteudos.Arquivos,
    propsComponente: {planoEnsino: PlanoEnsino},
  },
  {
    nmItem: 'Atividades Avaliativas',
    flAtivo: true,
    cdBackgroundColor: '#324B4F',
    cdIcone: 'school',
    componente: conteudos.AtividadesAvaliativas,
    propsComponente: {isAep: true},
  },
  {
    nmItem: 'Sala do Café',
    flAtivo: true,
    cdBackgroundColor: '#324B4F',
    cdIcone: 'coffee',
    componente: conteudos.Forum,
    propsComponente: {isBuscarComoSalaDoCafe: true},
  },
];
