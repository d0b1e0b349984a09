import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

/**
 * The kinds of voucher. A voucher is a code with which the student opens a questionnaire about the university or
 * about a subject.
 */
export const TipoVoucherCpa = {AVALIACAO_INSTITUCIONAL: 2, AVALIACAO_DISCIPLINA: 3} as const;

type Api = ReturnType<typeof mainApi>;

const criarServico = once(() => {
  const api = mainApi();
  return {
    buscarDisciplinaPorShortName: api.getDisciplinasByShortname,
    criarLogUsuarioDisciplina: api.logUsuarioDisciplina,
    /** Gives the student's voucher for this subject. Undefined if there is none or the request has failed. */
    buscarCpaVouchersDisciplina: async (cdShortname: string, cdUsuario: string, tipo?: number) => {
      const {ok, data} = await api.findCpaVouchersDisciplina(cdShortname, cdUsuario, tipo);
      return ok && data ? data : undefined;
    },
    buscarAulasConceituais: (cdShortName: string) => api.getAulasConceituais({cdShortName}),
    buscarAulasLibras: api.getAulasLibras,
    buscarVideosExtras: api.getVideosExtras,
    buscarAulasEstudoCaso: api.getAulasEstudoCaso,
    buscarAulasEstudoCasoLibras: api.getAulasEstudoCasoLibras,
    buscarAulasExtras: api.getAulasExtras,
    buscarAulasPalestras: (disciplina: string) => api.getAulasEPalestras({disciplina}),
    buscarAulaDeOndeParou: api.buscarLogAulaOndeParou,
    gravarLogAulaOndeParou: api.gravarLogAulaOndeParou,
    /**
     * Saves whether the student likes a class. Resolves with true if the request has failed, and with false if it has
     * succeeded.
     */
    gravarCurtirNaoCurtir: async (...observacao: Parameters<Api['gravarAulaObservacaoUsuario']>) =>
      !(await api.gravarAulaObservacaoUsuario(...observacao)).ok,
    buscarProfessorTitular: api.getDocente,
    buscarCoordenador: api.getCoordenador,
  };
});

export const useDisciplinaService = () => criarServico();
