/*
 * Lays out the graduation screen: an introduction, links to the certificate and the diploma, the
 * numbered requirements, the circles with their legend, the card of the chosen step and the poll.
 * The state comes from useColacaoGrauScreenState, and the screen hands it on. A tap on a circle
 * calls setEscolhido, and the changed escolhido then marks that circle and swaps the card. The
 * list and the circles are drawn from the same passos, so their numbers agree.
 */
import {StyleSheet, View} from 'react-native';

import {navigate} from '@/core/navigation/navigate';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {BolinhasDosPassos} from './BolinhasDosPassos';
import {CartaoDaColacao} from './CartaoDaColacao';
import {CartaoEnquetePatrono} from './CartaoEnquetePatrono';
import {LegendaDosPassos} from './LegendaDosPassos';
import {LinkDaColacao} from './LinkDaColacao';
import {useColacaoGrauScreenState} from './useColacaoGrauScreenState';

export default function ColacaoGrauScreen() {
  // Kept whole because CartaoDaColacao takes the entire state as its props.
  const estado = useColacaoGrauScreenState();
  // Each link appears only with its own flag in validacoes. The certificate's screen also receives
  // validacoes and dadosConclusao, and the latter may still be undefined if its load hasn't ended.
  const {passos, escolhido, setEscolhido, corDe, validacoes, dadosConclusao} = estado;
  const {disciplinas, preparatoria, patrono} = estado;

  // The poll's card needs the loaded subjects and, among them, one that prepares for the ENADE or
  // one for the graduating class. With only the former the card does show, but its button stays
  // disabled.
  return (
    <ScreenFrame style={styles.tela}>
      <View>
        <SharedTituloTelaComponent dsTitulo="Colação de Grau" flAdicionarPadding={false} />
        <SharedTextoCaptionComponent>
          Este espaço foi desenvolvido para que você possa visualizar o seu processo desde o início do curso
          até o momento da colação de grau
        </SharedTextoCaptionComponent>
      </View>
      <SharedTextoCaptionComponent>
        Aqui, a gente te mostra quais são os requisitos que devem ser cumpridos para que você possa colar grau
        ao final do curso, além de diversas comunicações e orientações sobre a sua colação de grau.
      </SharedTextoCaptionComponent>

      <View>
        <SharedTextoBody1Component>Você também pode acessar:</SharedTextoBody1Component>
        {validacoes.showButtonHistorico && (
          <LinkDaColacao
            texto="📄 Certificado de conclusão e Histórico Escolar"
            onPress={() => navigate('CertificadoConclusaoHistoricoEscolar', {validacoes, dadosConclusao})}
          />
        )}
        {validacoes.showBtnDeclaracao && (
          <LinkDaColacao texto="🎓 Diploma Digital" onPress={() => navigate('DiplomaDigitalScreen')} />
        )}
      </View>

      <View style={styles.requisitos}>
        <SharedTextoH6Component accessibilityRole="header">Requisitos Para Colação</SharedTextoH6Component>
        <SharedTextoBody1Component>Acesse os itens abaixo:</SharedTextoBody1Component>
        {passos.map(({passo, numero, requisito}) => (
          <SharedTextoCaptionComponent key={passo}>{`${numero}. ${requisito}`}</SharedTextoCaptionComponent>
        ))}
      </View>

      <BolinhasDosPassos passos={passos} escolhido={escolhido} corDe={corDe} onEscolher={setEscolhido} />
      <LegendaDosPassos />
      <CartaoDaColacao {...estado} />

      <LoadFailure load={disciplinas} defaultFailureText="Não foi possível carregar as suas disciplinas" />
      {disciplinas.data && (preparatoria || patrono.formandos) && <CartaoEnquetePatrono {...patrono} />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({tela: {gap: 20}, requisitos: {gap: 4}});
