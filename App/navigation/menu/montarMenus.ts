import type {Permissao, Permissoes} from '../../core/auth/permissoes';
import type {ControleServico, Curso} from '../../core/session/types';
import {getCursoMedicina} from '../../core/texts/cursos';
import {isServicoAtivo} from '../../shared/access/isServicoAtivo';
import {catalogo} from './catalogo';
import type {MenuItem} from './MenuItem';

export interface DadosMenu {
  servicos: ControleServico[] | null;
  /** Undefined until the server has answered for the first time. */
  permissoes: Permissoes | undefined;
  cursos: Curso[];
  flPresencial: boolean;
  flBibliotecaDisponivel: boolean;
  flVerificandoBiblioteca: boolean;
}

const porTitulo = (a: MenuItem, b: MenuItem) => a.title.localeCompare(b.title);

/** Works out which entries this student sees in the side menu and among the home screen's shortcuts. */
export function montarMenus({servicos, permissoes, cursos, ...dados}: DadosMenu) {
  const servico = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  const permissao = (chave: Permissao) => permissoes?.[chave] === true;
  const flMedicina = Boolean(getCursoMedicina(cursos));
  const flAmbientacao = permissao('MENU_LATERAL_ALUNO_VORTENA_EAD_AMBIENTACAO_VIRTUAL');

  const menus = catalogo({servico, permissao, ...dados}).filter(({flNaoExibir}) => !flNaoExibir);
  const flPermitido = (menu: MenuItem) =>
    menu.flLiberadoTodos || (menu.permissao !== undefined && permissao(menu.permissao));
  const listar = (flMostrar: (menu: MenuItem) => boolean | undefined) =>
    permissoes ? menus.filter(flMostrar).sort(porTitulo) : [];

  return {
    menus,
    /** The entries of the side menu. */
    resultadoMenusDisponiveis: listar(flPermitido),
    /** The shortcuts of the home screen. */
    resultadoMenusDisponiveisGerais: listar(menu => menu.flOcultarMenuLateral || flPermitido(menu)),
    flMostrarEspacoCalouro: servico('ESPACO_CALOURO_APP') && permissao('MENU_LATERAL_ESPACO_CALOURO'),
    flMostrarConhecaEad: !flMedicina && servico('EXIBIR_CONHECA_EAD') && flAmbientacao,
    flMostrarConhecaPosMedicina: flMedicina && flAmbientacao,
  };
}
