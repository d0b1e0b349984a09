/*
 * Lays out the body of the course page: prices, notes, icons, videos and the folding sections. It
 * combines what was loaded for the course with what the user has chosen, and gives each child just
 * the part that it shows. It loads nothing and holds no state, so it redraws with whatever data
 * has arrived so far.
 */
import {StyleSheet, View} from 'react-native';

import type {PainelInformacoesCurso} from '@/api/gateway/captacaoTypes';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {CaptacaoTextoConformidadeGraduacaoPosComponent} from '../flow/CaptacaoTextoConformidadeGraduacaoPosComponent';
import type {EscolhasDaInscricao} from '../flow/criarFluxo';
import {isPosGraduacao} from '../flow/modalidades';
import type {DadosDoCurso as Dados} from './carregarCurso';
import {CartaoDeValores} from './CartaoDeValores';
import {IconesDeDestaque} from './IconesDeDestaque';
import {SecoesDoCurso} from './SecoesDoCurso';
import {legendaDaBolsa} from './valoresDoCurso';
import {VideoDoCurso} from './VideoDoCurso';

/**
 * Apart from meuCurso, the loaded parts stay optional, because carregarCurso can succeed without
 * several of them.
 */
interface Props extends Dados {
  /**
   * Narrows the optional field of Dados, so a caller has to rule out a missing course first.
   */
  meuCurso: PainelInformacoesCurso;
  escolhas: EscolhasDaInscricao;
  onComoChegarClick: () => void;
  onRegulamentoPress: () => void;
}

/**
 * The rest parameter gathers the loaded parts. The screen spreads its whole state into this
 * component, so dados holds further values at run time; just the fields typed in Dados can be read
 * from it.
 */
export function DadosDoCurso({meuCurso, escolhas, onComoChegarClick, onRegulamentoPress, ...dados}: Props) {
  const {colors} = useTemaService();
  const legenda = [styles.legenda, {color: readableColor(Colors.doveGray, colors)}];
  // A scholarship of 15 gives a note about 25%, the 15 plus 10 for paying on time. Without a
  // scholarship the campaign name is used, and without either there is no note.
  const bolsa = legendaDaBolsa(dados.dadosCursoPolo);
  // A course may have two videos, one or none. The filter drops missing addresses but doesn't
  // narrow the type for TypeScript, hence String(endereco) below.
  const videos = [meuCurso.lkVideoCurso01, meuCurso.lkVideoCurso02].filter(Boolean);
  return (
    <View style={[readableWidth, styles.dados]}>
      <CartaoDeValores
        nmCurso={escolhas.cursoSelecionado?.nmCurso ?? meuCurso.nmCurso}
        nmPolo={escolhas.cidadeSelecionada?.nmPolo ?? ''}
        preco={dados.precoCursoPolo}
        onComoChegar={onComoChegarClick}
      />
      <SharedTextoCaptionComponent style={legenda}>
        *Valor promocional referente à campanha de primeira Mensalidade.{' '}
        <SharedTextoCaptionComponent
          accessibilityRole="link"
          onPress={onRegulamentoPress}
          style={[styles.legenda, styles.link, {color: colors.onSurface}]}>
          Confira o regulamento
        </SharedTextoCaptionComponent>
        .
      </SharedTextoCaptionComponent>
      {bolsa && <SharedTextoCaptionComponent style={legenda}>{bolsa}</SharedTextoCaptionComponent>}
      {isPosGraduacao(escolhas.modalidadeSelecionada) && <CaptacaoTextoConformidadeGraduacaoPosComponent />}
      <IconesDeDestaque painel={meuCurso} />
      {videos.map((endereco, posicao) => (
        <VideoDoCurso key={posicao} endereco={String(endereco)} />
      ))}
      <SecoesDoCurso
        painel={meuCurso}
        modulos={dados.dadosMatrizCurricular}
        depoimentos={dados.depoimentos}
      />
    </View>
  );
}

/**
 * The nested link repeats legenda because its own component may set another size than the text
 * around it.
 */
const styles = StyleSheet.create({
  // Room for the button that floats above the page.
  dados: {padding: 16, paddingBottom: 100, gap: 16},
  legenda: {fontSize: moderateScale(Fonts.size.small)},
  link: {textDecorationLine: 'underline'},
});
