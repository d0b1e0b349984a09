/*
 * Shows the distance-learning grades as a list whose rows open a details sheet. One load feeds the
 * list, and pressing a row hands its record to abrir, from where it reaches the sheet as
 * selecionado.
 */
import type {BoletimEad} from '@/api/main/lyceum/notasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedList} from '@/shared/lists/SharedList';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useFolhaDeDetalhes} from '../sheet/useFolhaDeDetalhes';
import {DetalhesNotaComponent} from './DetalhesNotaComponent';
import {LinhaBoletimEad} from './LinhaBoletimEad';
import {SEM_NOTAS, SUBTITULO} from './textos';

export function ListagemNotasEadComponent() {
  // The method is passed on without its object, so getNotasEad must not depend on "this".
  const carga = useLoad(mainApi().getNotasEad);
  // Until a row has been chosen there is no record, and the sheet gets no boletim; the guard on
  // componentProps below depends on this.
  const {folhaRef, selecionado, abrir} = useFolhaDeDetalhes<BoletimEad>();
  return (
    <>
      <SharedList
        load={carga}
        header={<SharedTituloTelaComponent dsTitulo="Boletim" dsSubtitulo={SUBTITULO} />}
        renderRow={boletim => <LinhaBoletimEad boletim={boletim} onPress={() => abrir(boletim)} />}
        empty={<SemConteudoComponentRefresh texto={SEM_NOTAS} onRefresh={() => void carga.fetch()} />}
      />
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={DetalhesNotaComponent}
        componentProps={selecionado && {boletim: selecionado}}
      />
    </>
  );
}
