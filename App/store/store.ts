import {configurarStore} from './configurarStore';
import {arquivosCurso, arquivosDownload} from './slices/arquivos';
import {auth} from './slices/auth';
import {comboAno, comboCategoria, comboDisciplina, comboMediador, comboModulo} from './slices/combos';
import {forumDiscussoes, forumDiscussoesMarcadas, forumMinhasParticipacoes} from './slices/forum';
import {questionario} from './slices/questionario';

/** The store of the older screens: what they load lives here while the app runs, and is never written to the phone. */
export const criarStore = () =>
  configurarStore([
    auth,
    arquivosCurso,
    arquivosDownload,
    questionario,
    forumMinhasParticipacoes,
    forumDiscussoes,
    forumDiscussoesMarcadas,
    comboAno,
    comboModulo,
    comboDisciplina,
    comboMediador,
    comboCategoria,
  ]);

export const store = criarStore();
