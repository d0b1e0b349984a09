/*
 * Builds the signed LTI form that opens one experiment in the provider's lab for one student. The
 * account is looked up first, and without it nothing else happens. Then the fields are gathered,
 * and the signature over all of them is added last, so a field changed afterwards would no longer
 * match it. The time and the nonce are set at the call, so each launch needs a call of its own.
 */
import type {ExperimentoLabVirtual} from '@/api/main/ambiente/cursoTypes';
import {path, raw} from '@/core/http/path';
import type {UserDetail} from '@/core/session/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {consumidorDe} from './consumidorDe';
import {montarAssinatura} from './montarAssinatura';

/**
 * Each detail may be missing, and is then sent as an empty text. The screen state passes {} if it
 * has no user details.
 */
type Estudante = Partial<Pick<UserDetail, 'cdUsuario' | 'nmUsuario' | 'dsEmail'>>;

/** The company that runs the lab accepts each form only once. */
export interface LaunchLabVirtual {
  url: string;
  params: Record<string, string>;
}

/** Joined as texts, because a single number of that length would lose its last digits. */
const nonce = (agora: number) => `${agora}${Math.floor(Math.random() * 1_000_000_000)}`;

/** Null if the university has no account with the lab provider for this kind of course. */
export function montarLaunchLabVirtual({
  experimento,
  usuario,
}: {
  experimento: ExperimentoLabVirtual;
  usuario: Estudante;
}): LaunchLabVirtual | null {
  const consumidor = consumidorDe(experimento.nrSemestre);
  if (!consumidor) return null;

  const {lancadorLabVirtualURL, hostNorvelWeb, baseURL} = EnvironmentConfig;
  // Read once, so that the nonce and the timestamp come from the same moment.
  const agora = Date.now();
  const idLab = String(experimento.idLab);
  const cdUsuario = usuario.cdUsuario ?? '';
  const nome = usuario.nmUsuario ?? '';
  // The first word is sent as the given name and the last as the family name: "João D'Ávila (Jr)"
  // gives 'João' and '(Jr)'. An empty name splits into one empty word, so both fields are '' and
  // never undefined. The full name is sent untrimmed.
  const palavras = nome.trim().split(' ');
  const cdShortname = experimento.cdShortname ?? '';
  const nmDisciplina = experimento.nmDisciplina ?? '';
  // A missing part keeps its separator: without cdShortname the text is '|77|12345678-9'.
  const sourcedid = [cdShortname, idLab, cdUsuario].join('|');

  // All values are texts, as they are signed and sent in the same form. produto and ualabid repeat
  // the query of the url, because OAuth signs query parameters too and montarAssinatura gets the
  // address without them.
  const campos = {
    user_id: cdUsuario,
    roles: 'urn:lti:role:ims/lis/Learner',
    resource_link_id: idLab,
    resource_link_title: experimento.nmExperimento ?? '',
    lis_person_name_full: nome,
    lis_person_name_given: palavras[0],
    lis_person_name_family: palavras[palavras.length - 1],
    lis_person_contact_email_primary: usuario.dsEmail ?? '',
    lis_person_sourcedid: sourcedid,
    lis_result_sourcedid: sourcedid,
    context_id: cdShortname,
    context_title: nmDisciplina,
    context_label: nmDisciplina,
    tool_consumer_instance_guid: hostNorvelWeb,
    lis_outcome_service_url: `${baseURL}/teste-api-controller/api/teste`,
    oauth_version: '1.0',
    oauth_nonce: nonce(agora),
    oauth_timestamp: String(Math.floor(agora / 1000)),
    oauth_signature_method: 'HMAC-SHA1',
    oauth_consumer_key: consumidor.consumerKey,
    oauth_callback: 'about:blank',
    lti_message_type: 'basic-lti-launch-request',
    lti_version: 'LTI-1p0',
    produto: 'ualabid',
    ualabid: idLab,
  };
  // The signature is made from campos alone, since it cannot cover itself, and is spread in behind
  // them to come last.
  return {
    url: path`${raw(lancadorLabVirtualURL)}?produto=ualabid&ualabid=${idLab}`.text,
    params: {
      ...campos,
      oauth_signature: montarAssinatura(lancadorLabVirtualURL, campos, consumidor.secret),
    },
  };
}
