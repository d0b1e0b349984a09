/** Only these profiles may use the app. */
export const perfilEnum = {
  alunoEAD: 'aluno',
  alunoEADTrocaPerfil: 'aluno - ead',
  alunoPresencial: 'aluno - presencial',
  alunoHibrido: 'aluno - hibrido',
  alunoTecnico: 'aluno - curso tec',
  alunoProfissionalizante: 'aluno - curso prof',
  alunoDoutorando: 'aluno doutorado - presencial',
  alunoPos: 'aluno-pos-ead',
  alunoMestradoPresencial: 'aluno mestrado - presencial',
  alunoPosHibrido: 'aluno - pos hibrido',
} as const;

/**
 * The union of the values, such as 'aluno - ead', and not of the property names.
 */
export type Perfil = (typeof perfilEnum)[keyof typeof perfilEnum];

/**
 * Labels by profile value. `satisfies` makes type checking fail if a profile has no label, while
 * the wider declared type allows any string as a key and gives undefined for an unknown one. The
 * keys are lower case, so a name must be lowered before the look-up.
 */
export const nomePerfilFormatada: Readonly<Record<string, string | undefined>> = {
  aluno: 'EAD',
  'aluno - ead': 'EAD',
  'aluno doutorado - presencial': 'Doutorado Presencial',
  'aluno - presencial': 'Presencial',
  'aluno - hibrido': 'Híbrido',
  'aluno - curso prof': 'Profissionalizante',
  'aluno - curso tec': 'Técnico',
  'aluno-pos-ead': 'Pós Graduação EAD',
  'aluno mestrado - presencial': 'Mestrado Presencial',
  'aluno - pos hibrido': 'Pós Graduação Híbrido',
} satisfies Record<Perfil, string>;
