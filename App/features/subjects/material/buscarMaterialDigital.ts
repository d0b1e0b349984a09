/*
 * Finds a subject's digital books, asking the partner first and the university's own service
 * second. The partner is an optional source: whatever goes wrong there ends in an empty list, and
 * the search moves on. Just a failure of the second request is reported as a failed load.
 */
import {comTokenKestraboni} from '@/api/kestraboni/comTokenKestraboni';
import {usaRotasLormi} from '@/api/kestraboni/rotasLormi';
import type {ItemMaterialEstudo} from '@/api/main/ensino/aulasTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {asList} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

const ESPERA_MAXIMA = 10000;

async function buscarNoParceiro(cdShortname: string): Promise<ItemMaterialEstudo[]> {
  // Students without these routes skip the partner request and its token.
  if (!(await usaRotasLormi())) return [];
  const {ok, data} = await comTokenKestraboni(cabecalhos =>
    sendRequest({
      method: 'GET',
      address: path`${raw(EnvironmentConfig.baseApiDisciplinaKestraboni)}/api/rest/material-discipline/pos/drovenalia/${cdShortname}`,
      headers: {...cabecalhos, 'content-type': 'application/json'},
      timeout: ESPERA_MAXIMA,
    }),
  ).then(asList<ItemMaterialEstudo>);
  return ok && data ? data : [];
}

/** Some students get their books from Kestraboni, a sister institution of the university. */
export async function buscarMaterialDigital(cdShortname: string): Promise<LoadAnswer<ItemMaterialEstudo[]>> {
  // `catch` covers what the `ok` check cannot, such as a rejected token request.
  const doParceiro = await buscarNoParceiro(cdShortname).catch(() => []);
  if (doParceiro.length) return {ok: true, data: doParceiro};
  const answer = await mainApi().getMaterialDeEstudo({cdShortname});
  // The counterpart of the filter in `MaterialEstudosComponent`: an entry of type "zip" appears
  // here and not there.
  return answer.ok ? {ok: true, data: answer.data?.filter(({tipo}) => tipo === 'zip')} : {ok: false};
}
