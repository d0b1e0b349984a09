/*
 * Draws the bar above the list of answers, with a refresh button and a filter switch. The bar
 * keeps no filter state: a press calls the page's `filtroMarcado`, and the current choice comes in
 * through `marcadas`.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {useTemaService} from '@/theme/useTemaService';
import {usePagina} from '../page/PaginaContext';
import {BotaoIcone} from './BotaoIcone';

export const ForumScreenTopoDiscussoes = memo(function ForumScreenTopoDiscussoes({
  marcadas,
}: {
  /**
   * Tells what is shown now, while the button's label names what a press will do, so true pairs
   * with "Exibir todas as respostas".
   */
  marcadas: boolean;
}) {
  const {reload, filtroMarcado} = usePagina();
  const {colors} = useTemaService();
  return (
    <View style={[styles.barra, {backgroundColor: colors.surfaceVariant}]}>
      <SharedTextoH6Component accessibilityRole="header" style={styles.titulo}>
        DISCUSSÕES
      </SharedTextoH6Component>
      <BotaoIcone icone="refresh" rotulo="Atualizar as respostas" onPress={reload} />
      <BotaoIcone
        icone="filter-list"
        rotulo={marcadas ? 'Exibir todas as respostas' : 'Exibir somente as marcadas'}
        flAtivo={marcadas}
        onPress={filtroMarcado}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  barra: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10, borderRadius: 5},
  titulo: {flex: 1},
});
