import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import type {UserState} from '@/core/profile/useUserState';

interface Aluno {
  user: Pick<UserState, 'inicializado' | 'isFetchinngTipoAluno' | 'isBlackList' | 'isColaborador'>;
  disciplinas: readonly Disciplina[] | undefined;
  /**
   * Whether the university has switched on its older referral programme (`flPalvinco`) and the newer one
   * (`flPalvincoNovo`).
   */
  flPalvinco: boolean;
  flPalvincoNovo: boolean;
  permissoes: Permissoes | undefined;
}

/**
 * Decides which banners the student sees on the home screen. Also gives the subjects that some of the banners open.
 */
export function selecionarBanners({user, disciplinas, flPalvinco, flPalvincoNovo, permissoes}: Aluno) {
  const ativas = disciplinas?.filter(({flAtivo}) => flAtivo === true) ?? [];
  const comNome = (...trechos: string[]) =>
    ativas.filter(({nmDisciplina}) => trechos.some(trecho => String(nmDisciplina ?? '').includes(trecho)));
  const permitido = (permissao: Permissao) => permissoes?.[permissao] === true;
  const temTipoAluno = user.inicializado && !user.isFetchinngTipoAluno;

  const listas = {
    aulasInaugurais: comNome('AULA INAUGURAL', 'ENCONTRO COM O COORDENADOR', 'CALOURO LIVE'),
    disciplinasSGC: comNome('SEMANA DE CONHECIMENTOS GERAIS'),
    disciplinasPreparese: comNome('VAVERAV-ID'),
  };
  const flags = {
    isExibirPalvinco:
      temTipoAluno &&
      !user.isBlackList &&
      !user.isColaborador &&
      flPalvinco &&
      permitido('MENU_LATERAL_ALUNO_SERVICOS_CAMPANHA_PALVINCO'),
    isExibirPalvincoNovo: temTipoAluno && flPalvincoNovo && permitido('MENU_LATERAL_ALUNO_PALVINCO_NOVO'),
    // The flags for Cartavia, presence and internship show no banner, but `quantidadeBanners` counts them. The width
    // of the banners is calculated from this number, so without these flags the banners would get another width.
    isExibirCartavia: permitido('MENU_LATERAL_ALUNO_CARTAVIA_ENTENDA_O_PROGRAMA'),
    isExibirPresenca: permitido('EXIBIR_PRESENCA'),
    isExibirEstagio: permitido('MENU_LATERAL_ALUNO_ESTAGIO_ORIGATORIO_REMUNERADO'),
    isExibirProjetoExtensao: permitido('MENU_LATERAL_ATIVIDADES_EXTENSAO'),
  };
  const condicoes = [...Object.values(flags), ...Object.values(listas).map(lista => lista.length > 0)];
  return {...listas, ...flags, quantidadeBanners: condicoes.filter(Boolean).length};
}
