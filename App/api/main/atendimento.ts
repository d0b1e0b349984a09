/*
 * Lists, opens, continues and closes conversations, all under one base address. The ids in the
 * list from `listarMensagens` are what the conversation requests take, and `comboCategoria`
 * supplies the category that a new conversation must name. Lists are converted with `asList`,
 * while the replies to posts are passed on as they come.
 */
import {asList} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../types';
import type {
  CategoriaCombo,
  ConsultaMensagens,
  Conversa,
  FinalizacaoAtendimento,
  MensagemConversa,
  NovaConversaMediador,
  NovaMensagem,
} from './atendimentoTypes';

const atendimento = raw(ApiPrefixes.atendimentoBaseApi);

export const atendimentoEndpoints = (api: ApiClient) => ({
  listarMensagens: (query: ConsultaMensagens) =>
    api.get(path`${atendimento}/atendimento`, query).then(asList<Conversa>),
  // Opens a new conversation, with its recipients and category in the body. `postConversa` adds to
  // an existing one, so it needs only the id in the address.
  postMensagem: (conversa: NovaConversaMediador) => api.post(path`${atendimento}/atendimento`, conversa),
  finalizaAtendimento: (finalizacao: FinalizacaoAtendimento) =>
    api.post(path`${atendimento}/atendimento/finaliza`, finalizacao),
  comboCategoria: () => api.get(path`${atendimento}/categoria/ativo/true`).then(asList<CategoriaCombo>),
  /** Lists the messages from the one with the id `lastRead` on. */
  getConversa: (idConversa: Codigo, query?: {lastRead?: Codigo | null}) =>
    api.get(path`${atendimento}/conversa/${idConversa}`, query, WAITED_FOR).then(asList<MensagemConversa>),
  postConversa: (idConversa: Codigo, mensagem: NovaMensagem) =>
    api.post(path`${atendimento}/conversa/${idConversa}`, mensagem),
});
