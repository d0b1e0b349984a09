/*
 * Decides from a student's data which home banners apply, and counts them for the width of the
 * row. Subject banners come from words in the names of active subjects, the others from
 * permissions, service flags and the student type. It is a pure function, so its callers can
 * memoise the result.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import type {Permissao, Permissoes} from '@/core/auth/permissoes';
import type {UserState} from '@/core/profile/useUserState';

interface Aluno {
  user: Pick<UserState, 'inicializado' | 'isFetchinngTipoAluno' | 'isBlackList' | 'isColaborador'>;
  /**
   * Undefined, like missing `permissoes`, is allowed and simply yields no banners from this
   * source.
   */
  disciplinas: readonly Disciplina[] | undefined;
  flPalvinco: boolean;
  flPalvincoNovo: boolean;
  permissoes: Permissoes | undefined;
}

export function selecionarBanners({user, disciplinas, flPalvinco, flPalvincoNovo, permissoes}: Aluno) {
  const ativas = disciplinas?.filter(({flAtivo}) => flAtivo === true) ?? [];
  // One matching piece of text is enough, and case matters: "Vaverav-id" doesn't match
  // "VAVERAV-ID". `String` keeps a null or numeric name from throwing.
  const comNome = (...trechos: string[]) =>
    ativas.filter(({nmDisciplina}) => trechos.some(trecho => String(nmDisciplina ?? '').includes(trecho)));
  const permitido = (permissao: Permissao) => permissoes?.[permissao] === true;
  // Until the type is known, the exclusions below can't be relied on, so both Palvinco banners
  // stay out.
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
    // Cartavia, presence and internship have no banner here, but count for the width of the others.
    isExibirCartavia: permitido('MENU_LATERAL_ALUNO_CARTAVIA_ENTENDA_O_PROGRAMA'),
    isExibirPresenca: permitido('EXIBIR_PRESENCA'),
    isExibirEstagio: permitido('MENU_LATERAL_ALUNO_ESTAGIO_ORIGATORIO_REMUNERADO'),
    isExibirProjetoExtensao: permitido('MENU_LATERAL_ATIVIDADES_EXTENSAO'),
  };
  // Every entry of `flags` and `listas` counts, so adding one to either also changes the width of
  // the banners. Two true flags and one non-empty list give 3, however many subjects that list
  // holds.
  const condicoes = [...Object.values(flags), ...Object.values(listas).map(lista => lista.length > 0)];
  return {...listas, ...flags, quantidadeBanners: condicoes.filter(Boolean).length};
}
