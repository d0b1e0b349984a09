import type {ReactNode} from 'react';

import {lazyScreen} from '../../../navigation/lazyScreen';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import type {TemplateDisciplina} from './TemplateDisciplinaUtil';
import {TemplateEadHibridoComponent} from './TemplateEadHibridoComponent';

/** What every layout of a subject's page gets. */
export interface TemplateProps {
  /** Opens the institutional evaluation; it may arrive after the page. */
  cpaVoucher?: string;
  disciplina: DisciplinaAberta;
}

export const templates: Record<TemplateDisciplina, (props: TemplateProps) => ReactNode> = {
  eadHibrido: TemplateEadHibridoComponent,
  presencial: lazyScreen(() => import('../inPerson/TemplatePresencialComponent')),
  trilhaProficiencia: lazyScreen(() => import('../proficiencyTrack/TemplateTrilhaProficienciaComponent')),
  vyra: lazyScreen(() => import('../lifeProject/TemplateVyraComponent')),
};
