/*
 * Renders one list row per subject for the two kinds of grade record. The in-person row lays the
 * term grades out in labelled pairs through a local helper and can add a final average below them.
 * The digital row shows a single line of text, worked out by mediaFinal from the subject's grade
 * items. Both rows only display what they receive and report a press through onPress, so the
 * parent decides what opens.
 */
import {StyleSheet, View} from 'react-native';

import type {BoletimPresencial} from '@/api/main/lyceum/notasTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {type BoletimTeluma, mediaFinal} from './notas';

interface PresencialProps {
  boletim: BoletimPresencial;
  flMediaFinal: boolean;
  onPress: () => void;
}

/**
 * Missing grades keep their label: bim1 = 7.5 and bim2 = null give "Bim 1: 7.5" and "Bim 2: ".
 * With flMediaFinal off, the separator and the average are both left out; with it on, they appear
 * even when mf is null.
 */
export function LinhaNotaPresencial({boletim, flMediaFinal, onPress}: PresencialProps) {
  const {nome, bim1, bim2, bim3, bim4, s1b1, s1b2, s2b3, s2b4, mf} = boletim;
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      <SharedTextoH6Component style={styles.nome}>{nome}</SharedTextoH6Component>
      <View style={styles.notas}>
        <Notas notas={{'Bim 1': bim1, 'Bim 2': bim2}} />
        <Notas notas={{'Bim 3': bim3, 'Bim 4': bim4}} />
      </View>
      <View style={styles.notas}>
        <Notas notas={{S1B1: s1b1, S1B2: s1b2}} />
        <Notas notas={{S2B3: s2b3, S2B4: s2b4}} />
      </View>
      {flMediaFinal && (
        <>
          <SharedSeparatorComponent marginVertical={8} />
          <SharedTextoBody1Component textAlign="center">{`Média Final: ${mf ?? ''}`}</SharedTextoBody1Component>
        </>
      )}
    </SharedContainerListagemComponent>
  );
}

/**
 * Each object key is both the visible label and the React key, so labels must differ within a
 * pair. Object.entries keeps insertion order for such labels, which puts the first grade on the
 * left.
 */
const Notas = ({notas}: {notas: Record<string, BoletimPresencial['bim1']>}) => (
  <View style={styles.par}>
    {Object.entries(notas).map(([nome, nota]) => (
      <SharedTextoBody1Component
        key={nome}
        style={styles.nota}>{`${nome}: ${nota ?? ''}`}</SharedTextoBody1Component>
    ))}
  </View>
);

interface DigitalProps {
  boletim: BoletimTeluma;
  onPress: () => void;
}

export const LinhaNotaDigital = ({boletim, onPress}: DigitalProps) => (
  <SharedContainerListagemComponent onPress={onPress}>
    <SharedTextoH6Component style={styles.nome}>{boletim.disciplina.nome}</SharedTextoH6Component>
    <SharedTextoBody1Component>{mediaFinal(boletim)}</SharedTextoBody1Component>
  </SharedContainerListagemComponent>
);

const styles = StyleSheet.create({
  nome: {fontSize: moderateScale(Fonts.size.contentTitle), marginBottom: 5},
  notas: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  // Makes four columns, or two on a narrow phone.
  par: {flexGrow: 1, flexBasis: moderateScale(152), flexDirection: 'row', columnGap: 8},
  nota: {flex: 1},
});
