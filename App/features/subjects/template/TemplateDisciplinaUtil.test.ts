/*
 * Checks which template a subject gets for a given profile, above all where several rules match
 * and their order decides. The profile is module state, which each case sets before the choice is
 * made.
 */
import {hasUserPermission} from '@/core/profile/currentProfile';
import {definirTemplate} from './TemplateDisciplinaUtil';

const PRESENCIAL = 'aluno - presencial';
const EAD = 'aluno';

// FIS_MDL_1 against fis_mdl_1 shows that MDL is matched by case, and the MDL subject with
// template-presencial-2 shows that an in-person path wins over the 'Nivelamento de' rule.
test.each([
  [PRESENCIAL, {dsCaminhoTemplate: 'template-1'}, 'eadHibrido'],
  [PRESENCIAL, {dsCaminhoTemplate: 'template-metep'}, 'presencial'],
  [PRESENCIAL, {dsCaminhoTemplate: 'template-nivelamento-matematica'}, 'presencial'],
  [PRESENCIAL, {}, 'presencial'],
  ['aluno mestrado - presencial', {}, 'eadHibrido'],
  [EAD, {dsCaminhoTemplate: 'template-formacao-sociocultural-etica'}, 'eadHibrido'],
  [EAD, {dsCaminhoTemplate: 'template-presencial-2'}, 'presencial'],
  [PRESENCIAL, {nmDisciplina: 'Nivelamento de Física', cdShortname: 'FIS_MDL_1'}, 'eadHibrido'],
  [PRESENCIAL, {nmDisciplina: 'Nivelamento de Física', cdShortname: 'fis_mdl_1'}, 'presencial'],
  [
    PRESENCIAL,
    {nmDisciplina: 'Nivelamento de Física', cdShortname: 'MDL', dsCaminhoTemplate: 'template-presencial-2'},
    'presencial',
  ],
  [EAD, {cdShortname: 'TP_LOGICA', dsCaminhoTemplate: 'template-1'}, 'trilhaProficiencia'],
  [EAD, {dsCaminhoTemplate: 'template-vyra-projeto-de-vida-52'}, 'vyra'],
  [PRESENCIAL, {dsCaminhoTemplate: 'template-vyra-projeto-de-vida-52'}, 'vyra'],
])('%s, %o: %s', (nmPerfil, disciplina, template) => {
  hasUserPermission({nmPerfil});
  expect(definirTemplate({cdShortname: 'X', ...disciplina})).toBe(template);
});
