/*
 * Puts together the home page of the course catalogue. One hook holds the shop window's data, the
 * quick choice and the busy card, and this screen spreads them over its sections. While the data
 * loads, placeholders stand under the banner strip; afterwards four rows share the same load, so
 * reloading from one of them fetches all four again. The two carousels take nothing from that
 * load.
 */
import {StyleSheet, View} from 'react-native';

import type {PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {Shared3BlocosPlaceHolderComponent} from '@/shared/lists/Shared3BlocosPlaceHolderComponent';
import {SharedContainerPlaceHolderComponent} from '@/shared/lists/SharedContainerPlaceHolderComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {CaptacaoInscricaoCarouselBannersComponent} from './CaptacaoInscricaoCarouselBannersComponent';
import {CaptacaoInscricaoCarouselCategoriasCursoComponent} from './CaptacaoInscricaoCarouselCategoriasCursoComponent';
import {CaptacaoInscricaoImagemHomeComponent} from './CaptacaoInscricaoImagemHomeComponent';
import type {AreaDeEstudo} from './carregarVitrine';
import {CartaoDaVitrine, CartaoDeArea} from './CartoesDaVitrine';
import {EscolhaRapida} from './EscolhaRapida';
import {FaixaDaInscricao} from './FaixaDaInscricao';
import {useCaptacaoInscricaoPaginaInicialScreenState} from './useCaptacaoInscricaoPaginaInicialScreenState';

export default function CaptacaoInscricaoPaginaInicialScreen() {
  const {colors} = useTemaService();
  const estado = useCaptacaoInscricaoPaginaInicialScreenState();
  const {data, flFetching, hasFailed, fetch} = estado.vitrine;
  // After a failure any data still held is ignored, so each of the four rows gets undefined and
  // shows its reload message.
  const vitrine = hasFailed ? undefined : data;

  // A reload passes through here too, so the sections below, including the quick choice and the
  // carousels, are unmounted while it runs.
  if (flFetching)
    return (
      <ScreenFrame isFullWidth fundo={colors.surface}>
        <FaixaDaInscricao />
        <View style={[readableWidth, styles.carregando]}>
          <SharedContainerPlaceHolderComponent height={40} />
          {[0, 1, 2].map(bloco => (
            <Shared3BlocosPlaceHolderComponent key={bloco} height={200} />
          ))}
        </View>
      </ScreenFrame>
    );

  // A row of courses; tipoModalidade also gives it the link to all courses. A card is busy if its
  // cdCurso equals idOcupado. The Boolean test matters when nothing is busy: with idOcupado
  // undefined, a course without a cdCurso would otherwise compare as equal and look busy.
  const deCursos = (title: string, tipoModalidade: string, itens?: PainelInformacoesCurso[]) => (
    <CaptacaoInscricaoImagemHomeComponent
      {...{title, tipoModalidade, itens}}
      onRecarregar={() => void fetch()}
      cartao={curso => (
        <CartaoDaVitrine
          curso={curso}
          flOcupado={Boolean(estado.idOcupado) && estado.idOcupado === curso.cdCurso}
          onPress={() => void estado.onCartaoPress(curso)}
        />
      )}
    />
  );
  // A row of study areas. It passes no tipoModalidade, so it has no link to all courses, and its
  // cards get no press handler from here.
  const deAreas = (title: string, itens?: AreaDeEstudo[]) => (
    <CaptacaoInscricaoImagemHomeComponent
      {...{title, itens}}
      onRecarregar={() => void fetch()}
      cartao={area => <CartaoDeArea area={area} />}
    />
  );
  // The quick choice is controlled: its modality and course live in the hook, which also acts on
  // the selection. The optional access on vitrine turns a failed load into undefined rows instead
  // of an exception.
  return (
    <ScreenFrame isFullWidth fundo={colors.surface}>
      <FaixaDaInscricao />
      <EscolhaRapida
        modalidade={estado.modalidade}
        onModalidade={estado.onModalidade}
        curso={estado.curso}
        onCurso={estado.setCurso}
        onSelecionar={() => void estado.onAcessarCursoPress()}
        flOcupado={estado.flOcupado}
      />
      <View style={[readableWidth, styles.conteudo]}>
        <CaptacaoInscricaoCarouselBannersComponent />
        <CaptacaoInscricaoCarouselCategoriasCursoComponent />
        {deCursos('Cursos de Graduação EAD', 'EAD-GRAD', vitrine?.top10CursosGraduacaoEad)}
        {deAreas('Áreas de Graduação EAD', vitrine?.areasGraduacaoEad)}
        {deCursos('Top 10 Cursos Profissionalizantes', 'EAD-PRO', vitrine?.top10CursosProfissionalizantes)}
        {deAreas('Áreas de Profissionalizantes', vitrine?.areasProfissionalizantes)}
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  carregando: {padding: 16, gap: 20},
  conteudo: {paddingTop: 20},
});
