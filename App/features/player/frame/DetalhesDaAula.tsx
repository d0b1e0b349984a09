/*
 * Shows what lies under the video: the title, the action buttons and the list from which the class
 * was picked. The class comes from the player's state through a selector, and its `cdTipo` decides
 * where the buttons go. The list component travels inside the data itself, so this code needs no
 * knowledge of the different lists.
 */
import {createElement, memo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {useAppArea} from '@/core/device/useAppArea';
import {useIsMenuShown} from '@/core/navigation/menuVisibility';
import {Appeared} from '@/core/touch/Appeared';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';
import {MENU_BUTTON_HEIGHT} from '@/shared/screens/menuSpace';
import {useTemaService} from '@/theme/useTemaService';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {useAulaEmVigor} from '../state/PlayerDaAula';
import {AcoesDaAula, BotaoCopiarLink} from './AcoesDaAula';
import {TituloDaAula} from './TituloDaAula';

/** In points. With less height a phone lies on its side: the menu button would cover the first lines. */
const POUCA_ALTURA = 480;

export function DetalhesDaAula() {
  const {colors} = useTemaService();
  // The padding lets the last lines scroll clear of the floating menu button; without the button
  // none is needed.
  const paddingBottom = useIsMenuShown() ? MENU_BUTTON_HEIGHT : 0;
  // With the menu shown, a height of 400 also pads the right side by MENU_BUTTON_HEIGHT, while a
  // height of 800 leaves it at 0.
  const paddingRight = useAppArea().height < POUCA_ALTURA ? paddingBottom : 0;
  const data = useAulaEmVigor(({data}) => data);
  // Also false while there is no data: the copy button then stands beside the title and the full
  // row is left out. The title's key is the class id, so an opened description is closed again for
  // the next class.
  const flConceitual = data?.cdTipo === 'CONCEITUAL';
  return (
    <ScrollView
      style={{backgroundColor: colors.surface}}
      contentContainerStyle={{paddingBottom, paddingRight}}>
      <View style={styles.linha}>
        <View style={styles.titulo}>
          <TituloDaAula key={data?.aula.id} data={data} />
        </View>
        {!flConceitual && <BotaoCopiarLink />}
      </View>
      {flConceitual && <AcoesDaAula />}
      {data && <ListaDaAula data={data} />}
    </ScrollView>
  );
}

/**
 * Memoised on `data`, so a change of padding or theme in the parent doesn't render a long list
 * again.
 */
const ListaDaAula = memo(function ListaDaAula({data}: {data: DadosAulaPlayer}) {
  const {aula, disciplina, renderListagem, listagemProps} = data;
  if (!renderListagem || !disciplina) return null;
  // The class id as key mounts list and marker afresh for another class; the prefix keeps the two
  // sibling keys distinct. `disciplina` and `reproduzindoAtual` come after the spread and so win
  // over equal names in `listagemProps`.
  return (
    <ErrorBoundary>
      {createElement(renderListagem, {key: aula.id, ...listagemProps, disciplina, reproduzindoAtual: aula})}
      <Appeared key={`lista-${aula.id}`} />
    </ErrorBoundary>
  );
});

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'flex-start', padding: 10},
  titulo: {flex: 1},
});
