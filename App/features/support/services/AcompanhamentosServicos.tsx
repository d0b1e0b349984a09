/*
 * Lists the student's service requests inside the bottom sheet, with one filter chosen at a time.
 * The services come from one load; the chosen filter narrows them at each render without asking
 * the server again. Every row gets its download from useProtocolos and its rating from avaliar,
 * which leaves the sheet for the rating screen. useReloadAfterSave receives the same load, so the
 * rows are tied to what is saved elsewhere. A failure takes over the whole view only if there are
 * no rows to keep.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {avaApi} from '@/api/ava/AvaApi';
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {SharedCheckboxChipComponent} from '@/shared/buttons/SharedCheckboxChipComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {SharedRefreshControl} from '@/shared/lists/SharedRefreshControl';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {codigoDoServico, filtros} from './linhaDoServico';
import {ServicosItemComponent} from './ServicosItemComponent';
import {useProtocolos} from './useProtocolos';

/**
 * Bound to the name ServicosScreen, so the sheet's events are logged under the screen that opens
 * it.
 */
const {logEvent, useLogOpening} = screenEvents('ServicosScreen');

export function AcompanhamentosServicos({toastRef, rbSheetRef}: BottomSheetContentProps) {
  useLogOpening();
  const {colors} = useTemaService();
  const {getServicos} = avaApi();
  // An unexpected answer becomes a success without data. Without any data, filtrados is then
  // undefined and the notice with its retry button appears below the chips. Other failures pass
  // through unchanged.
  const servicos = useLoad(async () => {
    const resposta = await getServicos();
    // A failed load would hide the filters.
    return resposta.problem === 'UNEXPECTED_ANSWER' ? {ok: true, isMakeshift: true} : resposta;
  });
  useReloadAfterSave(servicos);
  // The set is asked by Number(idProtocolo), so a protocol given as '12' and one given as 12 match
  // the same entry.
  const {baixados, baixar} = useProtocolos(toastRef);
  // Holds one of the objects in filtros, not its id: the chips compare by identity, and a copy
  // would leave none of them active. Pressing the active chip changes nothing.
  const [filtro, setFiltro] = useState<(typeof filtros)[number]>(filtros[0]);

  // Logs the start, closes the sheet so that it doesn't stay open over the next screen, then
  // navigates. The logging isn't awaited, so a slow log can't delay the student.
  function avaliar(servico: ServicoAndamento) {
    void logEvent('AVALIAÇÃO INÍCIO', {
      tipoConteudo: servico.sistema ?? undefined,
      conteudo: codigoDoServico(servico),
      itemTela: 'BOTÃO AVALIAR',
    });
    rbSheetRef.current?.close();
    navigate('ServicosAvaliacaoScreen', {data: servico});
  }

  // The pull-to-refresh spinner needs data as well as flFetching, so a first load shows just the
  // placeholder rows. A pull during a running load is ignored, as flFetching cuts off the call to
  // fetch.
  const {data, flFetching, hasFailed, fetch} = servicos;
  // Used in two places: alone when there is nothing else to show, and above the rows when a later
  // load fails.
  const falha = (
    <LoadFailure load={servicos} defaultFailureText="Ocorreu um erro ao carregar as informações." />
  );
  // Rows from an earlier load outlive a failed refresh. An empty list counts as nothing to keep,
  // so the failure then hides the filters too.
  if (hasFailed && !data?.length) return <View style={styles.falha}>{falha}</View>;
  // Stays undefined without data, which differs from an empty result: undefined offers a retry,
  // while [] says that no service matches the filter. Both wait until fetching has ended, so
  // neither flashes up during a load.
  const filtrados = data?.filter(filtro.passa);
  return (
    <ScrollView
      contentContainerStyle={styles.conteudo}
      refreshControl={
        <SharedRefreshControl
          refreshing={flFetching && data !== undefined}
          onRefresh={() => void (flFetching || fetch())}
        />
      }>
      <SharedTextoH5Component
        accessibilityRole="header"
        style={{color: readableColor(Colors.cello, colors), fontWeight: 'bold'}}>
        Andamento de Serviços
      </SharedTextoH5Component>
      <View style={styles.filtros}>
        {filtros.map(um => (
          <SharedCheckboxChipComponent
            key={um.id}
            dsChip={um.dsChip}
            filterId={um.id}
            selectedColor={um.cor}
            flAtivo={um === filtro}
            toggleFiltro={() => setFiltro(um)}
          />
        ))}
      </View>
      {falha}
      {flFetching && <SharedListagemPlaceHolderComponent qtItens={4} />}
      {!flFetching && !filtrados && (
        <SemConteudoComponentRefresh
          texto="Não foi possível carregar as informações."
          onRefresh={() => void fetch()}
        />
      )}
      {!flFetching && filtrados?.length === 0 && (
        <SemConteudoComponent texto={`Não há serviços do tipo ${filtro.id}`} />
      )}
      {!flFetching &&
        filtrados?.map((servico, posicao) => (
          <ServicosItemComponent
            key={posicao}
            servico={servico}
            flBaixado={baixados.has(Number(servico.idProtocolo))}
            onBaixar={() => baixar(servico)}
            onAvaliar={() => avaliar(servico)}
          />
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  conteudo: {padding: 20, gap: 12},
  falha: {padding: 20},
  filtros: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
});
