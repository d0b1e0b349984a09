/*
 * Shows one course, from its loading state to the button for enrolling.
 * useCaptacaoInscricaoDetalheCursoScreenState turns the route parameters into a single estado
 * object, which carries the loaded course, the search, the choices and the handlers. The render
 * then tries loading, error, search results and course in that order, and the first that applies
 * fills the screen.
 */
import {StyleSheet, View} from 'react-native';

import {HeaderComponent} from '@/navigation/bar/HeaderComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {useTemaService} from '@/theme/useTemaService';
import {CaixaDeBusca} from '../catalogue/CaixaDeBusca';
import {FaixaDaInscricao} from '../catalogue/FaixaDaInscricao';
import {ResultadoDaBusca} from '../catalogue/ResultadoDaBusca';
import type {FiltrosEscolhidos} from '../catalogue/useBuscaDeCursos';
import {CaptacaoMeuCursoInscricaoPlaceholderComponent} from './CaptacaoMeuCursoInscricaoPlaceholderComponent';
import {DadosDoCurso} from './DadosDoCurso';
import {useCaptacaoInscricaoDetalheCursoScreenState} from './useCaptacaoInscricaoDetalheCursoScreenState';

export default function CaptacaoInscricaoDetalheCursoScreen({route}: {route: {params?: FiltrosEscolhidos}}) {
  const {colors} = useTemaService();
  const estado = useCaptacaoInscricaoDetalheCursoScreenState(route.params);
  const {busca, meuCurso} = estado;

  // Loading has to be tested before the error: meuCurso is still undefined during a first load, so
  // the other order would show the error text while the answer is on its way.
  if (estado.flFetching) return <CaptacaoMeuCursoInscricaoPlaceholderComponent />;
  // A missing meuCurso counts as an error too, which also lets the code below pass it on as a
  // defined value.
  if (estado.flPossuiErro || !meuCurso)
    return (
      <>
        <HeaderComponent flExibirVoltar flExibirBotoes={false} onVoltar={estado.onIrParaHome} />
        <SemConteudoComponentRefresh
          texto="Ocorreu um erro ao carregar as informações."
          onRefresh={() => void estado.carregar()}
        />
      </>
    );
  // Shared by the results and the course, so the search box stays above both. A change of
  // busca.limpezas gives CaixaDeBusca a new key, which makes React mount a fresh one and drop the
  // local state of the old one.
  const cabecalho = (
    <>
      <FaixaDaInscricao texto="ir para home" onPress={estado.onIrParaHome} />
      <CaixaDeBusca key={busca.limpezas} busca={busca} onFiltros={estado.onFiltrosPress} />
    </>
  );
  // The results replace the course and its footer button, but estado keeps the course, so it is
  // back without a new load once flModoFiltro is off.
  if (busca.flModoFiltro)
    return (
      <ResultadoDaBusca
        cabecalho={cabecalho}
        busca={busca}
        onCurso={curso => void estado.onCursoPress(curso)}
        idOcupado={estado.idOcupado}
      />
    );
  // The footer is a sibling of ScreenFrame, not a child, so it lies over the page instead of
  // moving with its content.
  return (
    <View style={styles.tela}>
      <ScreenFrame isFullWidth fundo={colors.surface}>
        {cabecalho}
        <DadosDoCurso {...estado} meuCurso={meuCurso} />
      </ScreenFrame>
      <View style={[readableWidth, styles.rodape]}>
        <SharedButtonComponent
          onPress={estado.onQueroMeInscreverPress}
          loading={estado.escolhas.flInformandoDadosQuandoInteressado}
          buttonColor={Colors.jellyBean}
          textColor={Colors.white}
          labelStyle={styles.rotulo}
          style={styles.botao}>
          Quero me inscrever
        </SharedButtonComponent>
      </View>
    </View>
  );
}

/**
 * With left and right at 0, the auto margins centre the footer once readableWidth caps it on a
 * wide screen.
 */
const styles = StyleSheet.create({
  tela: {flex: 1},
  rodape: {
    position: 'absolute',
    bottom: 20,
    left: 0,
    right: 0,
    marginHorizontal: 'auto',
    paddingHorizontal: 20,
  },
  botao: {boxShadow: '0 2px 8px rgba(0, 0, 0, 0.35)'},
  rotulo: {fontSize: 18, fontFamily: Fonts.type.roboto},
});
