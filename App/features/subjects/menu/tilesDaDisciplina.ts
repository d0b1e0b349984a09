/*
 * Turns facts about the student and the subject into the tiles of the menu. The full list is
 * written out in display order, each entry with its own condition in flAtivo, and the last step
 * drops the entries whose condition is false. A tile has either a componente, with optional props
 * and height for the sheet, or an onPress of its own, and the handler of the press tells the two
 * kinds apart by that.
 */
import type {ItemMenuAtividades} from './ItemMenuAtividades';
import * as conteudos from './conteudos';

export interface DadosDasTiles {
  /**
   * Adds three tiles: "Agendamento de Aulas Práticas", "Praxa" and "Sala do Café".
   */
  isHibrido: boolean;
  /**
   * Adds only "Sala do Café".
   */
  isEAD: boolean;
  /**
   * Adds only "Agendamento de Aulas Práticas".
   */
  isTecnico: boolean;
  /**
   * Compared in upper case and by part, so "Vaverav-id I" counts as the exam subject. A missing
   * name matches nothing.
   */
  nmDisciplina?: string | null;
  /**
   * Not enough alone: the evaluation tile also needs a cpaVoucher that isn't empty.
   */
  flCpaDisciplina: boolean;
  /**
   * Not enough alone: the name of the subject must match too.
   */
  flPreparese: boolean;
  cpaVoucher?: string;
  /**
   * Runs when the evaluation tile is pressed; that tile has no componente for a sheet.
   */
  onAvaliarDisciplina: () => void;
}

/**
 * nmItem must stay unique, since the grid takes it as the key of a tile. Several tiles share a
 * componente and differ by propsComponente, so a new variant needs its own name and props but no
 * new screen.
 */
export function tilesDaDisciplina({
  isHibrido,
  isEAD,
  isTecnico,
  nmDisciplina,
  flCpaDisciplina,
  flPreparese,
  cpaVoucher,
  onAvaliarDisciplina,
}: DadosDasTiles): ItemMenuAtividades[] {
  const tiles: ItemMenuAtividades[] = [
    {
      nmItem: 'Agendamento de Aulas Práticas',
      flAtivo: isHibrido || isTecnico,
      cdBackgroundColor: '#b5a886',
      cdIcone: 'file-multiple',
      componente: conteudos.AgendamentoAulasPraticas,
    },
    {
      nmItem: 'Arquivos',
      flAtivo: true,
      cdBackgroundColor: '#324B4F',
      cdIcone: 'file-multiple',
      componente: conteudos.Arquivos,
    },
    {
      nmItem: 'Atividades Avaliativas',
      flAtivo: true,
      cdBackgroundColor: '#4690DA',
      cdIcone: 'head-question',
      componente: conteudos.AtividadesAvaliativas,
      maxHeight: 0.9,
    },
    {
      nmItem: 'Aulas Conceituais',
      flAtivo: true,
      cdBackgroundColor: '#08BED2',
      cdIcone: 'video',
      componente: conteudos.AulasConceituais,
    },
    {
      nmItem: 'Aulas Conceituais em Libras',
      flAtivo: true,
      cdBackgroundColor: '#08BED2',
      cdIcone: 'hand-back-right',
      componente: conteudos.AulasConceituais,
      propsComponente: {flLibras: true},
    },
    {
      nmItem: 'Aulas Extras',
      flAtivo: true,
      cdBackgroundColor: '#00A9DD',
      cdIcone: 'video-plus-outline',
      componente: conteudos.AulasExtras,
    },
    {
      nmItem: 'Aulas ao vivo/ Palestras',
      flAtivo: true,
      cdBackgroundColor: '#7C72C4',
      cdIcone: 'video-image',
      componente: conteudos.AulasPalestras,
    },
    {
      nmItem: 'Avaliação Formativa',
      flAtivo: true,
      cdBackgroundColor: '#7C72C4',
      cdIcone: 'chart-timeline',
      componente: conteudos.AvaliacaoFormativa,
    },
    {
      nmItem: 'Estudo de Caso',
      flAtivo: true,
      cdBackgroundColor: '#9D509B',
      cdIcone: 'school',
      componente: conteudos.AulasEstudoCaso,
    },
    {
      nmItem: 'Estudo de Caso Libras',
      flAtivo: true,
      cdBackgroundColor: '#9d5075',
      cdIcone: 'school',
      componente: conteudos.AulasEstudoCaso,
      propsComponente: {flLibras: true},
    },
    {
      nmItem: 'Fórum',
      flAtivo: true,
      cdBackgroundColor: '#A82F65',
      cdIcone: 'forum',
      componente: conteudos.Forum,
      maxHeight: 0.9,
    },
    {
      nmItem: 'Praxa',
      flAtivo: isHibrido,
      cdBackgroundColor: '#5C6DBD',
      cdIcone: 'playlist-edit',
      componente: conteudos.AtividadesAvaliativas,
      propsComponente: {isBuscarComoPraxa: true},
    },
    {
      nmItem: 'Material de Estudo',
      flAtivo: true,
      cdBackgroundColor: '#0085C6',
      cdIcone: 'file-find',
      componente: conteudos.MaterialEstudos,
    },
    {
      nmItem: 'Material Digital',
      flAtivo: true,
      cdBackgroundColor: '#505168',
      cdIcone: 'web',
      componente: conteudos.MaterialDigital,
    },
    {
      nmItem: 'Sala do Café',
      flAtivo: isHibrido || isEAD,
      cdBackgroundColor: '#0096B7',
      cdIcone: 'coffee',
      componente: conteudos.Forum,
      propsComponente: {isBuscarComoSalaDoCafe: true},
      maxHeight: 0.9,
    },
    {
      nmItem: 'Avalie sua Disciplina',
      flAtivo: flCpaDisciplina && Boolean(cpaVoucher),
      cdBackgroundColor: '#1BA9C4',
      cdIcone: 'comment-check',
      onPress: onAvaliarDisciplina,
    },
    {
      nmItem: 'Vídeos Extras',
      flAtivo: true,
      cdBackgroundColor: '#F584CC',
      cdIcone: 'video-plus',
      componente: conteudos.AulasConceituais,
      propsComponente: {flVideosExtras: true},
    },
    {
      nmItem: 'Simulado Vaverav-id',
      flAtivo:
        flPreparese &&
        String(nmDisciplina ?? '')
          .toUpperCase()
          .includes('VAVERAV-ID'),
      cdBackgroundColor: '#2B2576',
      cdIcone: 'book',
      componente: conteudos.SimuladoEnade,
    },
  ];
  // With isEAD alone, 14 of the 18 entries remain: the 13 that are always active and "Sala do
  // Café".
  return tiles.filter(({flAtivo}) => flAtivo);
}
