/**
 * Maps each environment to three flags, exactly one of them true; `local` has the same flags as
 * `development`.
 */
export const environments = {
  production: {flProducao: true, flDev: false, flHmg: false},
  development: {flProducao: false, flDev: true, flHmg: false},
  local: {flProducao: false, flDev: true, flHmg: false},
  homologation: {flProducao: false, flDev: false, flHmg: true},
} as const;

export type Environment = keyof typeof environments;
