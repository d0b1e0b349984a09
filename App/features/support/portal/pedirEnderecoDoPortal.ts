/*
 * Trades a student's code for an access token at the webhook and builds from it the full address
 * of one portal page. The result has the ok/data form that useLoad takes from the screens; a
 * refused request and an answer without a token both end as a plain failure.
 */
import {asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Only in production does the request carry the Authorization header.
 */
const {webhookSydleOneURL, portalSydleOneURL, tokenSydleOne, flProducao} = EnvironmentConfig;

const paginasDoPortal = {
  novaSolicitacao: '/portal-do-aluno/f/6423491156a91f1e59efa5c1',
  minhasSolicitacoes:
    '/portal-do-aluno/f/644a7b3da0c35e45d1827e80/644a7b1c885339581fd34b36/solicitacoes-do-aluno-oculto+minhasSolicitacoesAluno',
};

/**
 * Derived from the table's keys, so a page added there can be asked for at once.
 */
type PaginaDoPortal = keyof typeof paginasDoPortal;

/** Whoever has this address sees all that the student has in the portal: never store or log it. */
export async function pedirEnderecoDoPortal(pagina: PaginaDoPortal, ra: string | undefined) {
  const resposta = asRecord<{token?: string | null}>(
    await sendRequest({
      method: 'POST',
      address: path`${raw(webhookSydleOneURL)}/gerarTokenDeAcessoParaAluno`,
      body: {ra},
      headers: flProducao ? {Authorization: tokenSydleOne} : undefined,
      withoutCookies: true,
    }),
  );
  // An ok answer may still hold a null or empty token, so the token itself decides.
  const token = resposta.ok && resposta.data?.token;
  if (token) {
    const endereco = path`${raw(portalSydleOneURL)}${raw(paginasDoPortal[pagina])}?accessToken=${token}`;
    return {ok: true, data: endereco.text} as const;
  }
  // Logs the error's message and the status, but neither the token nor the address.
  console.log('Portal de serviços sem acesso:', resposta.originalError?.message, resposta.status);
  return {ok: false} as const;
}
