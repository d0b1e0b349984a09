import {StyleSheet, View} from 'react-native';

import type {DisciplinaLatencia} from '@/api/main/avaliacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {notasDa, type Origem} from './notasDa';

type Props = ScreenProps<'DisciplinasCursadasPsicometricoEstruturanteScreen'>;

export default function DisciplinasCursadasPsicometricoEstruturanteScreen({route}: Props) {
  const {disciplina, totais, from} = route.params;
  const flSimulados = from === 'psicograficas';
  return (
    <ScreenFrame style={styles.tela}>
      <SharedTituloTelaComponent
        dsTitulo={flSimulados ? 'Simulados Realizados' : 'Disciplinas Cursadas'}
        dsSubtitulo={`Aqui você poderá ver ${
          flSimulados ? 'os seus simulados cursados' : 'as suas disciplinas cursadas'
        } e suas informações`}
      />
      {Array.isArray(disciplina) ? (
        <>
          {!flSimulados && (
            <View style={styles.medias}>
              <Media nome="INTERPRETAÇÃO" total={totais.interpretacao} />
              <Media nome="RACIOCÍNIO LÓGICO" total={totais.raciocinio} />
            </View>
          )}
          {recordsOf(disciplina).map((uma, posicao) => (
            <CartaoDaDisciplina key={posicao} disciplina={uma} from={from} />
          ))}
        </>
      ) : (
        <SemConteudoComponent texto="Não foi possível carregar as informações das disciplinas." />
      )}
    </ScreenFrame>
  );
}

const Media = ({nome, total}: {nome: string; total: string}) => (
  <SharedTextoBody1Component>
    <SharedTextoBody1Component style={styles.negrito}>MÉDIA</SharedTextoBody1Component> {nome}:
    <SharedTextoBody1Component style={styles.negrito}> {total}</SharedTextoBody1Component>
  </SharedTextoBody1Component>
);

const CartaoDaDisciplina = ({disciplina, from}: {disciplina: DisciplinaLatencia; from: Origem}) => (
  <SharedContainerListagemComponent borderColor={Colors.cello}>
    <SharedTextoSpanComponent>{disciplina.dsDisciplina}</SharedTextoSpanComponent>
    {notasDa(disciplina, from).map(({rotulo, valor}, posicao) => (
      <View key={posicao} style={[styles.nota, from === 'profissionais' && styles.separada]}>
        <SharedTextoSpanComponent>{rotulo}</SharedTextoSpanComponent>
        <SharedTextoSpanComponent>{valor}</SharedTextoSpanComponent>
      </View>
    ))}
  </SharedContainerListagemComponent>
);

const styles = StyleSheet.create({
  tela: {padding: 10},
  medias: {gap: 4, marginBottom: 8},
  negrito: {fontWeight: 'bold'},
  nota: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, paddingVertical: 4},
  separada: {marginTop: 16},
});
