/*
 * Issues a token for the app's client credentials and then serves the contact of the student whose
 * number is in the path.
 */
import {answer, open, type Answers} from '../call.ts';
import {settings} from '../settings.ts';
import {state} from '../state.ts';

/**
 * The account without its hyphen, between a fixed start and end: "1234-5" gives "00112345NVL".
 */
export const contatoCrm = state<{accountId?: string; error?: string}>('contatoCrm', ({conta}) => ({
  accountId: `001${conta.cdUsuario.replace('-', '')}NVL`,
}));

export default {
  'POST /services/oauth2/token': open(({world, form}) => {
    const {grant_type: grant, client_id: id, client_secret: secret} = form();
    // A form without one of the fields yields undefined here instead of throwing, so it ends in
    // the same 400 as a wrong value.
    const known =
      id?.value === settings.salesforceClientId && secret?.value === settings.salesforceClientSecret;
    if (grant?.value !== 'client_credentials' || !known) return answer(400, {error: 'invalid_client'});
    // The token belongs to the app and to no student. That is why the contact below is looked up
    // by `params.matricula` and not by the owner of the token.
    return {access_token: world.tokens.create('crm', 'norvel-app').token};
  }),
  'GET /services/apexrest/v1/matricula/{matricula}': ({of, params}) => of(contatoCrm, params.matricula),
} satisfies Answers;
