import {BaseApi} from '@/core/http/BaseApi';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import {acessoEndpoints} from './acesso';
import {agendamentoEndpoints} from './agendamento';
import {aulasPraticasEndpoints} from './ambiente/aulasPraticas';
import {cursoEndpoints} from './ambiente/curso';
import {disciplinasEndpoints} from './ambiente/disciplinas';
import {estagioEndpoints} from './ambiente/estagio';
import {inicioEndpoints} from './ambiente/inicio';
import {anexosEndpoints} from './anexos';
import {atendimentoEndpoints} from './atendimento';
import {avaliacaoEndpoints} from './avaliacao';
import {avaliacaoInstitucionalEndpoints} from './avaliacaoInstitucional';
import {aulasEndpoints} from './ensino/aulas';
import {calendarioEndpoints} from './ensino/calendario';
import {espacoCalouroEndpoints} from './ensino/espacoCalouro';
import {questionariosEndpoints} from './ensino/questionarios';
import {forumEndpoints} from './forum';
import {ambientacaoPresencialEndpoints} from './lyceum/ambientacaoPresencial';
import {cadastroEndpoints} from './lyceum/cadastro';
import {conclusaoEndpoints} from './lyceum/conclusao';
import {documentosEndpoints} from './lyceum/documentos';
import {financeiroEndpoints} from './lyceum/financeiro';
import {notasEndpoints} from './lyceum/notas';
import {planoEnsinoEndpoints} from './lyceum/planoEnsino';
import {programasEndpoints} from './lyceum/programas';
import {trilhaProficienciaEndpoints} from './trilhaProficiencia';

function create() {
  const api = BaseApi(EnvironmentConfig.baseURL);
  return {
    ...acessoEndpoints(api),
    ...agendamentoEndpoints(api),
    ...ambientacaoPresencialEndpoints(api),
    ...anexosEndpoints(api),
    ...atendimentoEndpoints(api),
    ...aulasEndpoints(api),
    ...aulasPraticasEndpoints(api),
    ...avaliacaoEndpoints(api),
    ...avaliacaoInstitucionalEndpoints(api),
    ...cadastroEndpoints(api),
    ...calendarioEndpoints(api),
    ...conclusaoEndpoints(api),
    ...cursoEndpoints(api),
    ...disciplinasEndpoints(api),
    ...documentosEndpoints(api),
    ...espacoCalouroEndpoints(api),
    ...estagioEndpoints(api),
    ...financeiroEndpoints(api),
    ...forumEndpoints(api),
    ...inicioEndpoints(api),
    ...notasEndpoints(api),
    ...planoEnsinoEndpoints(api),
    ...programasEndpoints(api),
    ...questionariosEndpoints(api),
    ...trilhaProficienciaEndpoints(api),
  };
}

export type MainApiClient = ReturnType<typeof create>;

/** Its methods are the same functions in every render. */
export const mainApi = once(create);
