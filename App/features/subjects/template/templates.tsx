import type {ReactNode} from 'react';

import {emConstrucao} from '../menu/emConstrucao';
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
  presencial: emConstrucao('TemplatePresencialComponent'),
  trilhaProficiencia: emConstrucao('TemplateTrilhaProficienciaComponent'),
  vyra: emConstrucao('TemplateVyraComponent'),
};
