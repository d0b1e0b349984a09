/*
 * Lists a subject's grades from data already in the boletim, so there is no loading state, only an
 * empty one.
 */
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {ItensComNota} from '../sheet/ItensComNota';
import type {BoletimTeluma} from './notas';
import {SEM_DETALHES} from './textos';

/**
 * A lone dash is widened to '---', while a missing conceito becomes an empty text and 0 stays 0.
 */
export const DetalhesNotaTelumaComponent = ({boletim: {disciplina, data}}: {boletim: BoletimTeluma}) => (
  <>
    <SharedBottomSheetTitleComponent>{disciplina.nome}</SharedBottomSheetTitleComponent>
    {data.length ? (
      <ItensComNota
        itens={data.map(({nome, conceito}) => ({
          nome: nome ?? '',
          nota: conceito === '-' ? '---' : String(conceito ?? ''),
        }))}
      />
    ) : (
      <SemConteudoComponent texto={SEM_DETALHES} />
    )}
  </>
);
