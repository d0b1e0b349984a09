import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import type {Aba} from './competencias';
import {TrilhaDeNiveis} from './TrilhaDeNiveis';

const textos: Record<Aba, {titulo: string; texto: string}> = {
  0: {
    titulo: 'Competências Aprendizagem',
    texto:
      'Essas competências são essenciais para construir o seu caminho no mundo do conhecimento. Elas servem como um alicerce das habilidades que você precisa em uma determinada área. Sem uma boa interpretação, as informações podem se perder ou ser mal compreendidas. Sem um raciocínio lógico afiado, as ideias podem ficar confusas e desorganizadas. Com essas competências, você não apenas absorve o conhecimento de maneira mais eficaz, mas também se torna um solucionador de problemas e um pensador crítico, preparado para os desafios da vida acadêmica e profissional. Neste ambiente você acompanhará seu desempenho ao concluir as disciplinas do curso.',
  },
  1: {
    titulo: 'Competências Profissionais',
    texto:
      'Essas competências estão ligadas ao tipo de profissional que você quer se tornar e às demandas do mercado no século XXI. As competências que você adquire ao longo de sua formação representam a maneira como você aplica seu conhecimento em situações profissionais específicas, resultado de uma aprendizagem que inclui a assimilação de novos conhecimentos relacionados aos processos de trabalho em sua área de estudo. A partir do seu desempenho nos Simulados Vaverav-id, você acompanhará neste ambiente, a sua evolução nas competências profissionais predominantes do curso.',
  },
};

export const HeaderPsicometrico = ({aba}: {aba: Aba}) => (
  <View style={styles.cabecalho}>
    <SharedTextoH4Component accessibilityRole="header">{textos[aba].titulo}</SharedTextoH4Component>
    <SharedTextoCaptionComponent>{textos[aba].texto}</SharedTextoCaptionComponent>
    <SharedTextoCaptionComponent>
      Abaixo você consegue visualizar a trilha das competências profissionais que poderá percorrer
    </SharedTextoCaptionComponent>
    <TrilhaDeNiveis />
  </View>
);

const styles = StyleSheet.create({cabecalho: {width: '90%', gap: 12}});
