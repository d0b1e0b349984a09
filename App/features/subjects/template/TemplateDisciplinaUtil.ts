/*
 * Chooses the page template of a subject from its template path, name, short name and the current
 * profile. The rules are tried in a fixed order and the first match wins. The profile is consulted
 * last, when nothing in the subject itself has decided.
 */
import type {Texto} from '@/api/types';
import {isPresencial} from '@/core/profile/currentProfile';
import type {DisciplinaAberta} from '../public/DisciplinaContext';

/**
 * Paths are looked up whole and by exact case, unlike the substring test for in-person templates.
 */
const CATEGORIAS: Readonly<Record<string, 'vyra' | 'eadHibrido' | 'presencial' | undefined>> = {
  'template-vyra-projeto-de-vida-51': 'vyra',
  'template-vyra-projeto-de-vida-52': 'vyra',
  'template-vyra-projeto-de-vida-53': 'vyra',
  'template-vyra-projeto-de-vida-54': 'vyra',
  'template-1': 'eadHibrido',
  'template-formacao-sociocultural-etica': 'presencial',
  'template-metep': 'presencial',
};
const categoria = (caminho: Texto | undefined) => CATEGORIAS[caminho ?? ''];

const TemplateDisciplinaUtil = {
  isTemplatePresencial: (caminho: Texto | undefined) => Boolean(caminho?.includes('template-presencial-')),
  isNivelamento: ({nmDisciplina, cdShortname}: DisciplinaAberta) =>
    String(nmDisciplina ?? '')
      .toLowerCase()
      .startsWith('nivelamento de') && String(cdShortname ?? '').includes('MDL'),
  isTrilhaProficiencia: (cdShortname: Texto | undefined) =>
    String(cdShortname ?? '')
      .toLowerCase()
      .startsWith('tp_'),
  isDisciplinaVyra: (caminho: Texto | undefined) => categoria(caminho) === 'vyra',
  isTemplateMdlOrEad: (caminho: Texto | undefined) => categoria(caminho) === 'eadHibrido' || !isPresencial(),
};

export type TemplateDisciplina = 'presencial' | 'eadHibrido' | 'trilhaProficiencia' | 'vyra';

/**
 * Order matters: TP_LOGICA with template-1 is a trilhaProficiencia because its prefix is tested
 * before the path's category. With no rule matched, an in-person profile gives presencial and any
 * other eadHibrido, so the result can change with the profile.
 */
export function definirTemplate(disciplina: DisciplinaAberta): TemplateDisciplina {
  const {dsCaminhoTemplate, cdShortname} = disciplina;
  const util = TemplateDisciplinaUtil;
  if (util.isTemplatePresencial(dsCaminhoTemplate)) return 'presencial';
  if (util.isNivelamento(disciplina)) return 'eadHibrido';
  if (util.isTrilhaProficiencia(cdShortname)) return 'trilhaProficiencia';
  if (util.isDisciplinaVyra(dsCaminhoTemplate)) return 'vyra';
  return util.isTemplateMdlOrEad(dsCaminhoTemplate) ? 'eadHibrido' : 'presencial';
}
