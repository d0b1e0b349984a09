/*
 * Puts the home screen together from coloured blocks: shortcuts, banners and notices, optional
 * promotions, subjects and course progress. The shortcuts come with the first render and the rest
 * follows in a deferred one. Each block catches the errors of its own content, and a layer for
 * toasts lies over everything.
 */
import {type ReactNode, useDeferredValue} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';

import {SharedRequests, useForgetShared} from '@/core/hooks/SharedRequests';
import {MuralAvisosComponent} from '@/shared/notices/MuralAvisosComponent';
import {ErrorBoundary} from '@/shared/screens/ErrorBoundary';
import {MENU_BUTTON_HEIGHT} from '@/shared/screens/menuSpace';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {BannerConhecaComponent} from '../banners/BannerConhecaComponent';
import {BannerEspacoCalouroComponent} from '../banners/BannerEspacoCalouroComponent';
import {BannersConheca} from '../banners/BannersConheca';
import {HomeBannersComponent} from '../banners/HomeBannersComponent';
import {useMuralAvisosHomeComponentState} from '../notices/useMuralAvisosHomeComponentState';
import {AndamentoCursoComponent} from '../progress/AndamentoCursoComponent';
import {HomeAtalhosComponent} from '../shortcuts/HomeAtalhosComponent';
import {SharedGridCategoriasDisciplinasComponent} from '../subjects/SharedGridCategoriasDisciplinasComponent';
import {useHomeScreenState} from './useHomeScreenState';

/**
 * `SharedRequests` encloses the whole screen, because each `Bloco` calls `useForgetShared` beneath
 * it.
 */
export default function HomeScreen() {
  return (
    <SharedRequests>
      <Home />
    </SharedRequests>
  );
}

function Home() {
  const {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} =
    useHomeScreenState();
  // The shortcuts at the top appear sooner if everything below them follows in a second step.
  const flMostrarTudo = useDeferredValue(true, false);
  // Without this check, the padding of the optional block would leave an empty strip when none of
  // the three banners applies.
  const flMostrarOpcionais = flMostrarConhecaEad || flMostrarConhecaPosMedicina || flMostrarEspacoCalouro;
  // On the first render `flMostrarTudo` is false and only the shortcuts appear; React then renders
  // again with true. The toast layer comes last, so it lies on top, and `pointerEvents` lets
  // touches through to the content.
  return (
    <View style={styles.tela}>
      <ScreenFrame fundo={Colors.cello4} isFullWidth>
        {atalhos}
        {flMostrarTudo && avisos}
        {flMostrarTudo && flMostrarOpcionais && (
          <Bloco fundo={Colors.cello5} style={styles.opcionais}>
            {flMostrarConhecaEad && conhecaEad}
            {flMostrarConhecaPosMedicina && conhecaPosMedicina}
            {flMostrarEspacoCalouro && espacoCalouro}
          </Bloco>
        )}
        {flMostrarTudo && fim}
      </ScreenFrame>
      <View pointerEvents="none" style={styles.avisos}>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
    </View>
  );
}

interface PropsBloco {
  fundo: string;
  style?: ViewStyle;
  titulo?: string;
  /**
   * Shown only together with `titulo`.
   */
  legenda?: string;
  children: ReactNode;
}

/**
 * The title stands outside the `ErrorBoundary`, so it stays visible when the content fails, and
 * the other blocks aren't affected. Reloading calls the function from `useForgetShared`.
 */
function Bloco({fundo, style, titulo, legenda, children}: PropsBloco) {
  // Derived from the background, so a title stays readable when a block changes its colour.
  const color = colorOn(fundo);
  return (
    <View style={[{backgroundColor: fundo}, style]}>
      {titulo && (
        <View style={styles.titulo}>
          <SharedTextoH5Component accessibilityRole="header" style={{color}}>
            {titulo}
          </SharedTextoH5Component>
          <SharedTextoCaptionComponent style={{color}}>{legenda}</SharedTextoCaptionComponent>
        </View>
      )}
      <ErrorBoundary onReload={useForgetShared()}>{children}</ErrorBoundary>
    </View>
  );
}

/**
 * Has to stand above the elements below, which read `styles` while the module loads. `Home` may
 * come earlier, because it reads them only when it renders. The bottom of `avisos` keeps the
 * toasts clear of the menu button.
 */
const styles = StyleSheet.create({
  tela: {flex: 1},
  atalhos: {paddingHorizontal: 10, paddingTop: 10},
  banners: {paddingVertical: 10},
  opcionais: {paddingHorizontal: 10, paddingVertical: 13, gap: 13},
  disciplinas: {padding: 10},
  andamento: {padding: 10},
  avisos: {position: 'absolute', top: 0, right: 0, bottom: MENU_BUTTON_HEIGHT, left: 0},
  titulo: {paddingVertical: 10},
});

// Created only once, so that React doesn't render these elements again with `Home`.
const atalhos = (
  <Bloco fundo={Colors.cello2} style={styles.atalhos}>
    <HomeAtalhosComponent />
  </Bloco>
);
/**
 * The hook is handed over as a selector and not called here, since hooks can't run outside a
 * component.
 */
const avisos = (
  <>
    <Bloco fundo={Colors.cello5} style={styles.banners}>
      <HomeBannersComponent />
    </Bloco>
    <Bloco fundo={Colors.cello}>
      <MuralAvisosComponent selector={useMuralAvisosHomeComponentState} />
    </Bloco>
  </>
);
/**
 * These three are separate constants because each depends on its own flag in `Home`.
 */
const conhecaEad = <BannerConhecaComponent banner={BannersConheca.EAD} />;
const conhecaPosMedicina = <BannerConhecaComponent banner={BannersConheca.POS_MEDICINA} />;
const espacoCalouro = <BannerEspacoCalouroComponent />;
/**
 * The last two blocks have no condition of their own; they wait only for the deferred render.
 */
const fim = (
  <>
    <Bloco
      fundo={Colors.cello3}
      style={styles.disciplinas}
      titulo="Disciplinas"
      legenda="Busque suas disciplinas pelas categorias abaixo.">
      <SharedGridCategoriasDisciplinasComponent />
    </Bloco>
    <Bloco
      fundo={Colors.cello4}
      style={styles.andamento}
      titulo="Andamento do curso"
      legenda="Acompanhe aqui o seu progresso para a conclusão do curso.">
      <AndamentoCursoComponent />
    </Bloco>
  </>
);
