import {memo} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {navigate} from '../../../core/navigation/navigate';
import {BannerExtensao} from './BannerExtensao';
import {BannerPromovidoComponent} from './BannerPromovidoComponent';
import {BannerVaveravId} from './BannerVaveravId';
import {gradientes} from './gradientes';
import {MARGEM_LINHA} from './medidasBanner';
import type {selecionarBanners} from './selecionarBanners';

interface Props {
  banners: ReturnType<typeof selecionarBanners>;
  larguraItem: number;
  abrirCompromissos: () => void;
  abrirDisciplinas: (disciplinas: Disciplina[]) => void;
}

/** The promoted banners that this student sees, in their order. */
export const LinhaBannersComponent = memo(function LinhaBannersComponent({
  banners,
  larguraItem,
  abrirCompromissos,
  abrirDisciplinas,
}: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.linha}>
      <BannerPromovidoComponent
        visible
        titulo="Meus Compromissos"
        subtitulo="Confira todos os eventos gerais do curso"
        cdICone="COMPROMISSOS"
        gradientColors={gradientes.compromissos}
        larguraItem={larguraItem}
        onPress={abrirCompromissos}
      />
      <BannerPromovidoComponent
        visible={banners.aulasInaugurais}
        titulo="Aula Inaugural"
        subtitulo="Fique ligado(a)"
        cdICone="INAUGURAL"
        gradientColors={gradientes.inaugural}
        larguraItem={larguraItem}
        onPress={() => abrirDisciplinas(banners.aulasInaugurais)}
      />
      <BannerPromovidoComponent
        visible={banners.isExibirPalvincoNovo}
        titulo="Palvinco - Afiliado"
        subtitulo="Indique amigos e ganhe bonificação!"
        cdICone="PALVINCO"
        gradientColors={gradientes.palvinco}
        larguraItem={larguraItem}
        onPress={() => navigate('PalvincoNovoScreen')}
      />
      <BannerPromovidoComponent
        visible={banners.isExibirPalvinco}
        titulo="Palvinco"
        subtitulo="Você ganha e seus amigos também"
        cdICone="PALVINCO"
        gradientColors={gradientes.palvinco}
        larguraItem={larguraItem}
        onPress={() => navigate('PalvincoScreen')}
      />
      <BannerPromovidoComponent
        visible={banners.disciplinasSGC}
        titulo="Semana de Conhecimentos Gerais"
        subtitulo="Acesse o conteúdo"
        cdICone="SGC"
        gradientColors={gradientes.sgc}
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
