/*
 * Gathers the main API's calls about a subject in one object, built through `once` and handed out
 * by the hook at the end. Most entries pass the API method on unchanged and so return its full
 * answer with `ok` and `data`. A few wrap it to change the arguments or to reduce the answer, so
 * check the entry before reading its result.
 */
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

/** A voucher is the code that opens the web page on which students evaluate the university or a subject. */
export const TipoVoucherCpa = {AVALIACAO_INSTITUCIONAL: 2, AVALIACAO_DISCIPLINA: 3} as const;

/**
 * Lets a wrapper below take its parameters from the API method, so a changed signature there shows
 * up as a type error in its callers.
 */
type Api = ReturnType<typeof mainApi>;

const criarServico = once(() => {
  const api = mainApi();
  return {
    buscarDisciplinaPorShortName: api.getDisciplinasByShortname,
    criarLogUsuarioDisciplina: api.logUsuarioDisciplina,
    // A failed request and an answer without data both become undefined.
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
    // Resolves with true after a failure.
    gravarCurtirNaoCurtir: async (...observacao: Parameters<Api['gravarAulaObservacaoUsuario']>) =>
      !(await api.gravarAulaObservacaoUsuario(...observacao)).ok,
    buscarProfessorTitular: api.getDocente,
    buscarCoordenador: api.getCoordenador,
  };
});

export const useDisciplinaService = () => criarServico();
