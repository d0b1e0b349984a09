import {useMainApi} from '../../../api/main/MainApi';
import type {BoletimEad} from '../../../api/main/lyceum/notasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {SharedLista} from '../../../shared/lists/SharedLista';
import {SharedBottomSheetComponent} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useFolhaDeDetalhes} from '../sheet/useFolhaDeDetalhes';
import {DetalhesNotaComponent} from './DetalhesNotaComponent';
import {LinhaBoletimEad} from './LinhaBoletimEad';
import {SEM_NOTAS, SUBTITULO} from './textos';

/** The report card for all students except undergraduates on campus. */
export function ListagemNotasEadComponent() {
  const carga = useLoad(useMainApi().getNotasEad);
  const {folhaRef, selecionado, abrir} = useFolhaDeDetalhes<BoletimEad>();
  return (
    <>
      <SharedLista
        carga={carga}
        cabecalho={<SharedTituloTelaComponent dsTitulo="Boletim" dsSubtitulo={SUBTITULO} />}
        linha={boletim => <LinhaBoletimEad boletim={boletim} onPress={() => abrir(boletim)} />}
        vazio={<SemConteudoComponentRefresh texto={SEM_NOTAS} onRefresh={() => void carga.fetch()} />}
      />
      <SharedBottomSheetComponent
        ref={folhaRef}
        component={DetalhesNotaComponent}
        componentProps={selecionado && {boletim: selecionado}}
      />
    </>
  );
}
