/*
 * Shows one of three states: a loading text, the subject's page, or a failure text with a reload
 * action. The page picks its template from the record and puts the subject into the context, from
 * which nested components read it without props.
 */
import {useMemo} from 'react';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {type DisciplinaAberta, DisciplinaContext} from '../public/DisciplinaContext';
import {definirTemplate} from '../template/TemplateDisciplinaUtil';
import {templates} from '../template/templates';
import {useDisciplinaScreenState} from './useDisciplinaScreenState';

export default function DisciplinaScreen({route: {params}}: ScreenProps<'DisciplinaScreen'>) {
  const {disciplina, cpaVoucher, fetching, fetchDisciplina} = useDisciplinaScreenState(params);
  // Tested before the record, so a reload shows the waiting text rather than the failure text.
  if (fetching) return <SemConteudoComponent texto="Carregando informações, por favor, aguarde" />;
  if (disciplina) return <Pagina disciplina={disciplina} cpaVoucher={cpaVoucher} />;
  return (
    <SemConteudoComponentRefresh
      texto="Não foi possível carregar a disciplina"
      onRefresh={() => void fetchDisciplina()}
    />
  );
}

function Pagina({disciplina, cpaVoucher}: {disciplina: DisciplinaAberta; cpaVoucher?: string}) {
  // The context expects a list. Keeping the same array between renders spares its readers a render
  // when the subject hasn't changed.
  const contexto = useMemo(() => [disciplina], [disciplina]);
  const Template = useMemo(() => templates[definirTemplate(disciplina)], [disciplina]);
  // Has to stay below the hooks, which React needs to run in the same order at every render.
  if (!disciplina.cdShortname) return null;
  return (
    <DisciplinaContext value={contexto}>
      <Template cpaVoucher={cpaVoucher} disciplina={disciplina} />
    </DisciplinaContext>
  );
}
