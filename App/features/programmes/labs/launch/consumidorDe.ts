/*
 * Picks the account, a consumer key and its secret, with which a virtual lab launch is signed, by
 * the semester code of the experiment. A code found in no list gives undefined, which
 * montarLaunchLabVirtual turns into null, so no launch is built.
 */
import type {Codigo} from '@/api/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

interface ConsumidorLti {
  consumerKey: string;
  secret: string;
}

/**
 * A function and not a constant, so the secrets are read from EnvironmentConfig at each call;
 * launch.test.ts relies on this when it replaces one after the import.
 */
const consumidores = () => {
  const {
    segredoLabVirtualEad,
    segredoLabVirtualPresencial,
    segredoLabVirtualProfissionalizante,
    segredoLabVirtualTecnico,
  } = EnvironmentConfig;
  // The lists share no number, so the order of the entries does not matter. Codes are compared
  // after Number(): '54' matches 54, while null and '' become 0 and undefined becomes NaN, which
  // no list holds.
  return [
    {semestres: [51, 52, 53, 54], consumerKey: 'drovenalia_ead', secret: segredoLabVirtualEad},
    {semestres: [1, 2, 12], consumerKey: 'drovenalia_presencial', secret: segredoLabVirtualPresencial},
    {
      semestres: [71, 72, 73, 74],
      consumerKey: 'drovenalia_algetec_profissionalizante',
      secret: segredoLabVirtualProfissionalizante,
    },
    {
      semestres: [91, 92, 93, 94],
      consumerKey: 'drovenalia_algetec_tecnicos',
      secret: segredoLabVirtualTecnico,
    },
  ];
};

/** Each kind of course has its own numbers of semesters, and its own account with the lab provider. */
export const consumidorDe = (nrSemestre: Codigo | null | undefined): ConsumidorLti | undefined =>
  consumidores().find(({semestres}) => semestres.includes(Number(nrSemestre)));
