import {asRecord, asText} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';

export const avaliacaoInstitucionalEndpoints = (api: ApiClient) => ({
  getParametroQuestionarioCpa: (cdRegra: string) =>
    api
      .get(path`/cpa-api-controller/api/voucher/usuario/regra/${cdRegra}`)
      .then(asRecord<{cdVoucher?: string}>),
  /** `tipo` is 2 for the survey about the university and 3 for the one about the subject. */
  findCpaVouchersDisciplina: (cdShortname: string, cdUsuario: string, tipo?: number) =>
    api
      .get(
        path`/cpa-api-controller/api/voucher/disciplina/${cdShortname}/${cdUsuario}`,
        {tipo},
        {headers: {Accept: 'application/json, text/plain, */*'}},
      )
      .then(asText),
});
