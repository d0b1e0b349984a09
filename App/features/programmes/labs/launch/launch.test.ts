/*
 * Checks the launch form as a whole, then the splitting of names and the choice of the account.
 * The first test fixes the settings, the clock and the random number, because the nonce, the
 * timestamp and therefore the signature depend on them. The other two need no fixed values, as
 * they compare only fields that do not vary with time.
 */
import type {Codigo} from '@/api/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {consumidorDe} from './consumidorDe';
import {montarLaunchLabVirtual} from './montarLaunchLabVirtual';

/**
 * The accents, parentheses, ampersand and, in the user's name, the apostrophe all need encoding in
 * the signature. Semester 51 selects the account 'drovenalia_ead', whose secret the first test
 * sets.
 */
const experimento = {
  idLab: 77,
  nmExperimento: 'Titulação (ácido & base)',
  nmDisciplina: 'Química Geral',
  cdShortname: 'qui_1',
  nrSemestre: 51,
};
const usuario = {cdUsuario: '12345678-9', nmUsuario: "João D'Ávila (Jr)", dsEmail: 'joao@example.com'};

// Puts back the replaced settings, the clock and Math.random, so that no test runs with the values
// of another.
afterEach(() => jest.restoreAllMocks());

test('a launch carries the fields in their order, signed as the provider checks them', () => {
  const settings = {
    lancadorLabVirtualURL: 'https://lab.example/ualabs/launcher.php',
    segredoLabVirtualEad: 'AbCdEfGhIjKlMnOpQrStUvWxYz012345',
    hostNorvelWeb: 'web.example',
    baseURL: 'https://gw.example',
  };
  // Replacing them after the imports works because the launch code reads these settings when it is
  // called, not when it is loaded.
  for (const [name, value] of Object.entries(settings))
    jest.replaceProperty(EnvironmentConfig, name as keyof typeof settings, value);
  jest.spyOn(Date, 'now').mockReturnValue(1_760_000_000_000);
  // Times 1_000_000_000 this is 123456789.5, rounded down to 123456789. Behind the 13 digits of
  // the clock it gives the nonce expected below.
  jest.spyOn(Math, 'random').mockReturnValue(0.1234567895);

  const launch = montarLaunchLabVirtual({experimento, usuario});
  expect(launch?.url).toBe('https://lab.example/ualabs/launcher.php?produto=ualabid&ualabid=77');
  // Compared as a list of entries, since toEqual on two objects would not notice a changed order
  // of the fields.
  expect(Object.entries(launch?.params ?? {})).toEqual([
    ['user_id', '12345678-9'],
    ['roles', 'urn:lti:role:ims/lis/Learner'],
    ['resource_link_id', '77'],
    ['resource_link_title', 'Titulação (ácido & base)'],
    ['lis_person_name_full', "João D'Ávila (Jr)"],
    ['lis_person_name_given', 'João'],
    ['lis_person_name_family', '(Jr)'],
    ['lis_person_contact_email_primary', 'joao@example.com'],
    ['lis_person_sourcedid', 'qui_1|77|12345678-9'],
    ['lis_result_sourcedid', 'qui_1|77|12345678-9'],
    ['context_id', 'qui_1'],
    ['context_title', 'Química Geral'],
    ['context_label', 'Química Geral'],
    ['tool_consumer_instance_guid', 'web.example'],
    ['lis_outcome_service_url', 'https://gw.example/teste-api-controller/api/teste'],
    ['oauth_version', '1.0'],
    ['oauth_nonce', '1760000000000123456789'],
    ['oauth_timestamp', '1760000000'],
    ['oauth_signature_method', 'HMAC-SHA1'],
    ['oauth_consumer_key', 'drovenalia_ead'],
    ['oauth_callback', 'about:blank'],
    ['lti_message_type', 'basic-lti-launch-request'],
    ['lti_version', 'LTI-1p0'],
    ['produto', 'ualabid'],
    ['ualabid', '77'],
    ['oauth_signature', 'BFe9EBv4JsT2Zowgx+XXrjOaq4k='],
  ]);
});

// The double blank in the first name leaves an empty word in the middle, which does no harm
// because only the first and the last word are used. A single word serves as both.
test.each([
  ['  Ana  Maria Sá ', 'Ana', 'Sá'],
  ['Ana', 'Ana', 'Ana'],
  ['', '', ''],
  [undefined, '', ''],
])('the name "%s" is sent as it is, with "%s" and "%s"', (nmUsuario, given, family) => {
  expect(montarLaunchLabVirtual({experimento, usuario: {nmUsuario}})?.params).toMatchObject({
    lis_person_name_full: nmUsuario ?? '',
    lis_person_name_given: given,
    lis_person_name_family: family,
  });
});

// Besides members of each list, the table tries numbers just past their ends (13, 55, 75, 95), the
// gap between 2 and 12, and empty codes, none of which may find an account.
test.each<[Codigo | null | undefined, string | undefined]>([
  [51, 'drovenalia_ead'],
  ['54', 'drovenalia_ead'],
  [1, 'drovenalia_presencial'],
  ['12', 'drovenalia_presencial'],
  [71, 'drovenalia_algetec_profissionalizante'],
  [94, 'drovenalia_algetec_tecnicos'],
  [3, undefined],
  [13, undefined],
  [55, undefined],
  [75, undefined],
  [95, undefined],
  ['', undefined],
  [null, undefined],
])('experiments of semester code %p open by the account %s', (nrSemestre, consumerKey) => {
  expect(consumidorDe(nrSemestre)?.consumerKey).toBe(consumerKey);
});
