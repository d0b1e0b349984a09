/*
 * Lays the promoted banners side by side in a row that scrolls, in the order written here.
 * `selecionarBanners` has already decided which ones apply; this component joins that with the
 * looks from `catalogoBanners`, the common width and what a press does. Presses either navigate
 * directly or go back to the parent, which owns the sheets.
 */
import {memo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {navigate} from '@/core/navigation/navigate';
import {BannerPromovidoComponent} from '../public/BannerPromovidoComponent';
import {BannerExtensao} from './BannerExtensao';
import {BannerVaveravId} from './BannerVaveravId';
import {catalogoBanners} from './catalogoBanners';
import {MARGEM_LINHA} from './medidasBanner';
import type {selecionarBanners} from './selecionarBanners';

interface Props {
  /**
   * Taken from the function's result, so a banner added there is known here without a second type.
   */
  banners: ReturnType<typeof selecionarBanners>;
  /**
   * One width for the whole row, worked out by the parent from the number of banners.
   */
  larguraItem: number;
  abrirCompromissos: () => void;
  /**
   * Receives the subjects behind the pressed banner, for the parent to list in its sheet.
   */
  abrirDisciplinas: (disciplinas: Disciplina[]) => void;
}

/**
 * `memo` skips a render while all four props are the same objects, so the parent has to keep
 * `banners` and both callbacks stable.
 */
export const LinhaBannersComponent = memo(function LinhaBannersComponent({
  banners,
  larguraItem,
  abrirCompromissos,
  abrirDisciplinas,
}: Props) {
  // The commitments banner is unconditional. The Vaverav-id banner is checked for a non-empty list
  // here because it falls back on that list's first subject. The closing 10-wide view leaves room
  // after the last banner once more than one is counted.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.linha}>
      <BannerPromovidoComponent
        {...catalogoBanners.compromissos}
        visible
        larguraItem={larguraItem}
        onPress={abrirCompromissos}
      />
      <BannerPromovidoComponent
        {...catalogoBanners.inaugural}
        visible={banners.aulasInaugurais}
        larguraItem={larguraItem}
        onPress={() => abrirDisciplinas(banners.aulasInaugurais)}
      />
      <BannerPromovidoComponent
        {...catalogoBanners.palvincoNovo}
        visible={banners.isExibirPalvincoNovo}
        larguraItem={larguraItem}
        onPress={() => navigate('PalvincoNovoScreen')}
      />
      <BannerPromovidoComponent
        {...catalogoBanners.palvinco}
        visible={banners.isExibirPalvinco}
        larguraItem={larguraItem}
        onPress={() => navigate('PalvincoScreen')}
      />
      <BannerPromovidoComponent
        {...catalogoBanners.sgc}
        visible={banners.disciplinasSGC}
        larguraItem={larguraItem}
        onPress={() => abrirDisciplinas(banners.disciplinasSGC)}
      />
      {banners.disciplinasPreparese.length > 0 && (
        <BannerVaveravId disciplinasPreparese={banners.disciplinasPreparese} larguraItem={larguraItem} />
      )}
      {banners.isExibirProjetoExtensao && <BannerExtensao larguraItem={larguraItem} />}
      {banners.quantidadeBanners > 1 && <View style={styles.fim} />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({linha: {marginVertical: MARGEM_LINHA}, fim: {width: 10}});
