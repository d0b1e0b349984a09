/*
 * Maps each template name to the component that draws it, all taking the same props. The Record
 * type makes the compiler demand an entry for every name. eadHibrido is imported with this module,
 * while the others load through a dynamic import.
 */
import type {ReactNode} from 'react';

import {lazyScreen} from '@/navigation/lazyScreen';
import type {DisciplinaAberta} from '../public/DisciplinaContext';
import type {TemplateDisciplina} from './TemplateDisciplinaUtil';
import {TemplateEadHibridoComponent} from './TemplateEadHibridoComponent';

export interface TemplateProps {
  cpaVoucher?: string;
  disciplina: DisciplinaAberta;
}

export const templates: Record<TemplateDisciplina, (props: TemplateProps) => ReactNode> = {
  eadHibrido: TemplateEadHibridoComponent,
  presencial: lazyScreen(() => import('../inPerson/TemplatePresencialComponent')),
  trilhaProficiencia: lazyScreen(() => import('../proficiencyTrack/TemplateTrilhaProficienciaComponent')),
  vyra: lazyScreen(() => import('../lifeProject/TemplateVyraComponent')),
};
