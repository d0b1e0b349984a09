/*
 * Lets a student renegotiate debts: read what is owed and on offer, send a proposal, then fetch
 * the slip. The origin is fixed when a client is made, so the web and the app have a client each.
 */
import {BaseApi} from '@/core/http/BaseApi';
import {asRecord, asReply} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import type {Codigo} from '../types';
import type {DadosRenegociacao, PropostaRenegociacao, RespostaProposta} from './acordoOnlineTypes';

function create(origem: 'Norvel' | 'NorvelApp') {
  const api = BaseApi(EnvironmentConfig.baseURLEad, origem);
  // The three methods pass this on, so the back end sees the origin in a header too.
  const config = {headers: {origem}};
  return {
    dadosCobrancaAluno: () =>
      api
        .get(path`/acao-inadimplentes-atend-norvel/aluno`, undefined, config)
        .then(asRecord<DadosRenegociacao>),
    gerarProposta: (proposta: PropostaRenegociacao) =>
      api.post(path`/acao-inadimplentes-atend-norvel`, proposta, config).then(asReply<RespostaProposta>),
    // Unlike the other two, this hands the answer on without `asRecord` or `asReply`.
    gerarBoleto: (codInscrito: Codigo) => api.get(path`/gerar-boleto/${codInscrito}`, undefined, config),
  };
}

export type AcordoOnlineApiClient = ReturnType<typeof create>;

const fromWeb = once(() => create('Norvel'));
const fromApp = once(() => create('NorvelApp'));

export const acordoOnlineApi = (flApp = false) => (flApp ? fromApp() : fromWeb());
