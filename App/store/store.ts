/*
 * Lists the slices that make up the app's state and creates the store that the whole app shares. A
 * slice missing from the list has no record from the start, though `addSlice` can add one later.
 */
import {configurarStore} from './configurarStore';
import {arquivosCurso, arquivosDownload} from './slices/arquivos';
import {auth} from './slices/auth';
import {comboAno, comboCategoria, comboDisciplina, comboMediador, comboModulo} from './slices/combos';
import {forumDiscussoes, forumDiscussoesMarcadas, forumMinhasParticipacoes} from './slices/forum';
import {questionario} from './slices/questionario';

/**
 * A function, so that a test can have a store of its own whose changes don't reach the shared one.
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
