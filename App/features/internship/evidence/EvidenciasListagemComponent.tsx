/*
 * Lists the evidence registered for an internship's contract and opens the tapped entry in a
 * bottom sheet. `useLoad` supplies the entries along with the states for loading, failure and an
 * empty list, which `LoadedContent` turns into what is shown. The chosen entry is kept here and
 * passed to the sheet as a prop, so choosing and opening are two separate steps.
 */
import type {EstagioAluno, EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import {mainApi} from '@/api/main/MainApi';
import {dateUtil} from '@/core/dates/dateUtil';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useAvisoDoEstagio} from '../useAvisoDoEstagio';
import {EvidenciaVisualizacaoComponent} from './EvidenciaVisualizacaoComponent';

export function EvidenciasListagemComponent({estagio}: {estagio: EstagioAluno}) {
  const {getEvidencias} = mainApi();
  const avisar = useAvisoDoEstagio();
  // Tells at the moment of a failure whether this sheet is still in front. If it isn't, the
  // failure is not announced.
  const isAberta = useSheetOnTop();
  const evidencias = useLoad(() => getEvidencias(estagio.nrContrato));
  useReloadAfterSave(evidencias);
  // Not within the load itself, because the student isn't told of a failure in the background.
  const onFalha = useEffectEvent(() => {
    if (isAberta()) avisar('ERRO!', 'Erro ao buscar as evidências, por favor, tente novamente!');
  });
  // Depends on the flag alone, so other renders don't repeat the notice while the failure lasts.
  // `onFalha` is an effect event and therefore isn't a dependency, yet it sees the current props
  // and state.
  useEffect(() => {
    if (evidencias.hasFailed) onFalha();
  }, [evidencias.hasFailed]);
  // Undefined until the first tap, which is when the sheet's content shows its placeholder.
  // Closing the sheet doesn't reset it, so the last entry stays selected until another is tapped.
  const [evidenciaSelecionada, setEvidenciaSelecionada] = useState<EvidenciaEstagio>();
  const visualizacao = useRef<BottomSheetRef>(null);

  // The new state reaches the sheet only with the next render, so `open` may run before the
  // content has its evidence. The placeholder covers that moment.
  const abrir = (evidencia: EvidenciaEstagio) => {
    setEvidenciaSelecionada(evidencia);
    visualizacao.current?.open();
  };
  // An entry's key is its position, so after a reload a row is matched by its place and not by its
  // content. Within a row, `filter(Boolean)` drops a missing comment or an empty date, so no blank
  // line appears.
  return (
    <>
      <SharedTituloTelaComponent
        dsTitulo="Evidências"
        dsSubtitulo="Aqui será exibido todas as evidências registradas."
      />
      <LoadedContent
        load={evidencias}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={
          <SemConteudoComponentRefresh
            texto="Não há evidências cadastradas."
            onRefresh={() => void evidencias.fetch()}
          />
        }>
        {lista =>
          lista.map((evidencia, posicao) => (
            <SharedContainerListagemComponent key={posicao} onPress={() => abrir(evidencia)}>
              <SharedTextoSpanComponent>{evidencia.dsTipoEvidencia}</SharedTextoSpanComponent>
              {[evidencia.dsComentario, dateUtil().ddmmyy(evidencia.dhInsert)]
                .filter(Boolean)
                .map((texto, linha) => (
                  <SharedTextoCaptionComponent key={linha}>{texto}</SharedTextoCaptionComponent>
                ))}
            </SharedContainerListagemComponent>
          ))
        }
      </LoadedContent>
      <SharedBottomSheetComponent
        ref={visualizacao}
        component={EvidenciaVisualizacaoComponent}
        componentProps={{evidencia: evidenciaSelecionada}}
      />
    </>
  );
}
