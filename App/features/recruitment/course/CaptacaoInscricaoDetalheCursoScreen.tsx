import {StyleSheet, View} from 'react-native';

import {HeaderComponent} from '../../../navigation/bar/HeaderComponent';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {SemConteudoComponentRefresh} from '../../../shared/lists/SemConteudoComponentRefresh';
import {larguraDaTela} from '../../../shared/screens/larguraDaTela';
import {Tela} from '../../../shared/screens/Tela';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';
import {useTemaService} from '../../../theme/useTemaService';
import {CaixaDeBusca} from '../catalogue/CaixaDeBusca';
import {FaixaDaInscricao} from '../catalogue/FaixaDaInscricao';
import {ResultadoDaBusca} from '../catalogue/ResultadoDaBusca';
import type {FiltrosEscolhidos} from '../catalogue/useBuscaDeCursos';
import {CaptacaoMeuCursoInscricaoPlaceholderComponent} from './CaptacaoMeuCursoInscricaoPlaceholderComponent';
import {DadosDoCurso} from './DadosDoCurso';
import {useCaptacaoInscricaoDetalheCursoScreenState} from './useCaptacaoInscricaoDetalheCursoScreenState';

/** The chosen course at the chosen study centre, and the way to another one. */
export default function CaptacaoInscricaoDetalheCursoScreen({route}: {route: {params?: FiltrosEscolhidos}}) {
  const {colors} = useTemaService();
  const estado = useCaptacaoInscricaoDetalheCursoScreenState(route.params);
  const {busca, meuCurso} = estado;

  if (estado.flFetching) return <CaptacaoMeuCursoInscricaoPlaceholderComponent />;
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
  return (
    <View style={styles.tela}>
      <Tela flLarguraTotal fundo={colors.surface}>
        <FaixaDaInscricao texto="ir para home" onPress={estado.onIrParaHome} />
        <CaixaDeBusca
          key={busca.limpezas}
          onMudar={busca.mudarTexto}
          onBuscar={busca.buscar}
          onFiltros={estado.onFiltrosPress}
          flFiltrado={Object.values(busca.filtros).some(({length}) => length > 0)}
        />
        {busca.flModoFiltro ? (
          <ResultadoDaBusca
            cursos={busca.cursos}
            modalidades={busca.filtros.filtrosPorModalidade}
            onLimpar={busca.limparBusca}
            onCurso={curso => void estado.onCursoPress(curso)}
            idOcupado={estado.idOcupado}
          />
        ) : (
          <DadosDoCurso {...estado} meuCurso={meuCurso} />
        )}
      </Tela>
      {!busca.flModoFiltro && (
        <View style={[larguraDaTela, styles.rodape]}>
          <SharedButtonComponent
            onPress={estado.onQueroMeInscreverPress}
            buttonColor={Colors.jellyBean}
            textColor={Colors.white}
            labelStyle={styles.rotulo}>
            Quero me inscrever
          </SharedButtonComponent>
        </View>
      )}
    </View>
  );
}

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
  rotulo: {fontSize: 18, fontFamily: Fonts.type.roboto},
});
