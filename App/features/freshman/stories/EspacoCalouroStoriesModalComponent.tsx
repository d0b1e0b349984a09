/*
 * Shows the story cards in a window over the screen, as a list that snaps from card to card, with
 * a close button above it. It keeps no state: the caller mounts it with the first index and
 * removes it on onFechar, which the button and the back action share. A press on a card's link
 * goes to the caller together with its item.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {SnapList} from '@/shared/lists/SnapList';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {BotaoFechar} from '../space/BotaoFechar';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {STORIES_CARD_ESPACO, STORIES_CARD_LARGURA} from '../space/medidas';
import type {AtalhoEspacoCalouro} from './atalhos';
import {CartaoDeStory} from './CartaoDeStory';

interface Props {
  itens: readonly AtalhoEspacoCalouro[];
  indiceInicial: number;
  onFechar: () => void;
  onLinkPress: (item: AtalhoEspacoCalouro, link: string) => void;
}

/**
 * The list lies in a vertical scroll view, so a card taller than the window can still be read to
 * its end.
 */
export function EspacoCalouroStoriesModalComponent({itens, indiceInicial, onFechar, onLinkPress}: Props) {
  const {top, bottom} = useSafeareaService();
  return (
    <OverlayWindow animationType="fade" onBack={onFechar}>
      <View style={[styles.fundo, {paddingTop: top, paddingBottom: bottom}]}>
        <View style={[styles.conteudo, {maxWidth: itens.length * PASSO + STORIES_CARD_ESPACO}]}>
          <View style={styles.fechar}>
            <BotaoFechar
              tamanho={48}
              raio={12}
              icone={{size: 26, color: EspacoCalouroCores.background}}
              onPress={onFechar}
            />
          </View>
          <ScrollView showsVerticalScrollIndicator={false} style={styles.cartoes}>
            <SnapList
              items={itens}
              keyOf={({id}) => id}
              firstIndex={indiceInicial}
              cardWidth={STORIES_CARD_LARGURA}
              gap={STORIES_CARD_ESPACO}
              card={item => <CartaoDeStory item={item} onLinkPress={link => onLinkPress(item, link)} />}
            />
          </ScrollView>
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * One card with its gap. Two cards of 278 need 2 * 294 + 16 = 604, which limits the content on a
 * wide screen and keeps the close button near the last card.
 */
const PASSO = STORIES_CARD_LARGURA + STORIES_CARD_ESPACO;

/**
 * The 8 of fundo and the 8 of fechar put the close button 16 from the edge on a phone. The cards
 * take just the height they need and shrink when there is less.
 */
const styles = StyleSheet.create({
  fundo: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 8,
    backgroundColor: EspacoCalouroCores.backdropStories,
  },
  conteudo: {flexShrink: 1, alignSelf: 'center', width: '100%'},
  fechar: {marginRight: 8, marginVertical: 12},
  cartoes: {flexGrow: 0, flexShrink: 1, marginTop: 12},
});
