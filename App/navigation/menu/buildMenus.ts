/*
 * Turns switches, permissions, courses and library state into the menu lists and the flags for the
 * welcome pages. The catalogue receives `servico` and `permissao` as functions to ask, and its
 * entries marked `flNaoExibir` are dropped first. Both lists are then filtered from that one
 * remainder. Nothing is kept between calls.
 */
import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import type {ControleServico, Curso} from '@/core/session/types';
import {getCursoMedicina} from '@/core/texts/cursos';
import {isServicoAtivo} from '@/shared/access/isServicoAtivo';
import {menuCatalog} from './menuCatalog';
import type {MenuItem} from './MenuItem';

export interface MenuData {
  servicos: ControleServico[] | null;
  /** Undefined while they are loaded for the first time. */
  permissoes: Permissoes | undefined;
  cursos: Curso[];
  flPresencial: boolean;
  isLibraryAvailable: boolean;
  isCheckingLibrary: boolean;
}

const byTitle = (a: MenuItem, b: MenuItem) => a.title.localeCompare(b.title);

export function buildMenus({servicos, permissoes, cursos, ...access}: MenuData) {
  const servico = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  // Only exactly true counts: the string 'true', the number 1 and a missing key all refuse.
  const permissao = (key: Permissao) => permissoes?.[key] === true;
  const isMedicalStudent = Boolean(getCursoMedicina(cursos));
  const hasOrientation = permissao('MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL');

  const menus = menuCatalog({servico, permissao, ...access}).filter(({flNaoExibir}) => !flNaoExibir);
  // An entry that has neither `flLiberadoTodos` nor a permission key is refused.
  const isAllowed = (menu: MenuItem) =>
    menu.flLiberadoTodos || (menu.permissao !== undefined && permissao(menu.permissao));
  // Without permissions even entries open to everyone are held back. `filter` makes a new array,
  // so sorting it leaves `menus` in catalogue order.
  const list = (isShown: (menu: MenuItem) => boolean | undefined) =>
    permissoes ? menus.filter(isShown).sort(byTitle) : [];

  return {
    menus,
    /** For the side menu. */
    resultadoMenusDisponiveis: list(isAllowed),
    /** For the home screen's shortcuts. */
    resultadoMenusDisponiveisGerais: list(menu => menu.flOcultarMenuLateral || isAllowed(menu)),
    flMostrarEspacoCalouro: servico('ESPACO_CALOURO_APP') && permissao('MENU_LATERAL_ESPACO_CALOURO'),
    flMostrarConhecaEad: !isMedicalStudent && servico('EXIBIR_CONHECA_EAD') && hasOrientation,
    flMostrarConhecaPosMedicina: isMedicalStudent && hasOrientation,
  };
}
