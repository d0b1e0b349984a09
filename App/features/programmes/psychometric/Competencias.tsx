import {StyleSheet, View} from 'react-native';

import type {AvaliacaoPsicometrica} from '@/api/main/avaliacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {navigate} from '@/core/navigation/navigate';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {type Aba, nomeDa, parteDa, totaisDe} from './competencias';
import {GraficoComConteudoPsicometricoComponent} from './GraficoComConteudoPsicometricoComponent';
import {graficoDe, legendaDe} from './graficoDe';
import {GraficoDeLinhas} from './GraficoDeLinhas';
import {PassosDasCompetencias} from './PassosDasCompetencias';

interface Props {
  aba: Aba;
  avaliacao: AvaliacaoPsicometrica;
  stepAtual: number;
  onChangeStep: (step: number) => void;
}

export function Competencias({aba, avaliacao, stepAtual, onChangeStep}: Props) {
  const {colors} = useTemaService();
  const medias = recordsOf(avaliacao.mediasLatencias);
  const media = medias[stepAtual - 1] ?? medias[0];
  const grafico = graficoDe(avaliacao, aba);
  return (
    <View style={styles.competencias}>
      <View>
        <SharedTextoBody1Component>Acesse suas competências</SharedTextoBody1Component>
        <SharedTextoCaptionComponent>
          Navegue entre os steps para a visualização de cada uma das suas competências profissionais
        </SharedTextoCaptionComponent>
      </View>
      <PassosDasCompetencias aba={aba} medias={medias} stepAtual={stepAtual} onChange={onChangeStep} />
      <GraficoComConteudoPsicometricoComponent
        title={nomeDa(media, aba)}
        subtitle={String(media.dsCompetencia ?? '').toUpperCase()}
        description={media.dsTextoCompetencia}
        percent={parteDa(media)}
      />
      {grafico && <GraficoDeLinhas grafico={grafico} />}
      <View style={styles.legenda}>
        {legendaDe(grafico, aba).map(({nome, cor}, posicao) => (
          <View key={posicao} style={styles.item}>
            <View style={[styles.ponto, {backgroundColor: readableColor(cor, colors)}]} />
            <SharedTextoCaptionComponent>- {nome}</SharedTextoCaptionComponent>
          </View>
        ))}
      </View>
      <SharedButtonComponent
        icon="eye"
        buttonColor={Colors.cello}
        textColor={Colors.white}
        labelStyle={styles.rotulo}
        style={styles.botao}
        onPress={() =>
          navigate('DisciplinasCursadasPsicometricoEstruturanteScreen', {
            disciplina: avaliacao.disciplinasLatencias,
            totais: totaisDe(avaliacao),
            from: aba === 0 ? 'profissionais' : 'psicograficas',
          })
        }>
        VER DISCIPLINAS RELACIONADAS
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  competencias: {gap: 20},
  legenda: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 4},
  item: {flexDirection: 'row', alignItems: 'center', gap: 4},
  ponto: {width: 10, height: 10, borderRadius: 5},
  rotulo: {fontSize: 14, fontWeight: 'bold'},
  botao: {marginBottom: 64},
});
