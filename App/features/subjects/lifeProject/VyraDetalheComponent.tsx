/*
 * Shows an opened section of the life project as a scrolling column and logs the opening. The
 * section itself is the first block, the entries of its data follow. Layout and scroll events feed
 * useLinhasPerto, whose qtPerto tells which blocks may load their video.
 */
import {useEffect, useEffectEvent} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {screenEvents} from '@/core/log/screenEvents';
import type {ConteudoAtividadeProps} from '../menu/ItemMenuAtividades';
import {useDisciplina} from '../public/DisciplinaContext';
import {BlocoVyra} from './BlocoVyra';
import type {SecaoVyra} from './contents/BlocoConteudoVyra';
import {useLinhasPerto} from './useLinhasPerto';

interface Props extends ConteudoAtividadeProps {
  item: SecaoVyra;
  index: number;
}

const {logEvent} = screenEvents('TemplateVyraComponent');

export function VyraDetalheComponent({item, index, ...daFolha}: Props) {
  const {cdShortname} = useDisciplina();
  const acessoAccordion = useEffectEvent(
    () => void logEvent('ACESSO AO ACCORDION', {itemTela: `ACCORDION ${index}`, shortname: cdShortname}),
  );
  // Runs once per mount; as an effect event, acessoAccordion reads index and cdShortname without
  // making them dependencies.
  useEffect(() => acessoAccordion(), []);

  const {qtPerto, onLinhaLayout, onScroll} = useLinhasPerto(useWindowDimensions().height);
  // The student has just read the title on the tile that opened this section.
  const blocos = [{...item, dsTitulo: undefined}, ...(item.data ?? [])];
  // With qtPerto at 2, blocks 0 and 1 may load, and the third still shows an empty box.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      onScroll={onScroll}
      scrollEventThrottle={100}
      contentContainerStyle={styles.lista}>
      {blocos.map((bloco, posicao) => (
        <View key={posicao} onLayout={onLinhaLayout(posicao)}>
          <BlocoVyra bloco={bloco} flPerto={posicao < qtPerto} daFolha={daFolha} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({lista: {padding: 10}});
