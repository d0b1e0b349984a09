import {configurarStore} from './configurarStore';
import {arquivosCurso, arquivosDownload} from './slices/arquivos';
import {auth} from './slices/auth';
import {comboAno, comboCategoria, comboDisciplina, comboMediador, comboModulo} from './slices/combos';
import {forumDiscussoes, forumDiscussoesMarcadas, forumMinhasParticipacoes} from './slices/forum';
import {questionario} from './slices/questionario';

/**
 * The store of the app's older screens. It keeps their loaded data in memory while the app is running, and never
 * writes it to the phone's storage.
 */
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
