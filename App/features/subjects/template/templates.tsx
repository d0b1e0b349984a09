import type {ReactNode} from 'react';

import {lazyScreen} from '@/navigation/lazyScreen';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import type {TemplateDisciplina} from './TemplateDisciplinaUtil';
import {TemplateEadHibridoComponent} from './TemplateEadHibridoComponent';

/** What every layout of a subject's page gets. */
export interface TemplateProps {
  /**
   * The code (voucher) with which the student opens the questionnaire about the university. It may arrive after the
   * page has opened.
   */
  cpaVoucher?: string;
  disciplina: DisciplinaAberta;
}

export const templates: Record<TemplateDisciplina, (props: TemplateProps) => ReactNode> = {
  eadHibrido: TemplateEadHibridoComponent,
  presencial: lazyScreen(() => import('../inPerson/TemplatePresencialComponent')),
  trilhaProficiencia: lazyScreen(() => import('../proficiencyTrack/TemplateTrilhaProficienciaComponent')),
  vyra: lazyScreen(() => import('../lifeProject/TemplateVyraComponent')),
};
