/*
 * Greets the applicant, lists the rules of the exam and offers the button that starts it. Just the
 * name, the course and the number of questions vary; the time limit and the pass mark are fixed
 * text, so a change to those rules has to be made here too.
 */
import {StyleSheet, View} from 'react-native';

import {capitalize} from '@/core/texts/names';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';

interface Props {
  nome?: string;
  nmCurso?: string | null;
  qtQuestoes: number;
  /**
   * Only switches to the questions; they are already loaded when the instructions appear.
   */
  onIniciarProvaPress: () => void;
}

export function InstrucoesDoVestibular({nome = '', nmCurso, qtQuestoes, onIniciarProvaPress}: Props) {
  // Each line also serves as its React key, so no two may be the same.
  const linhas = [
    `${nome}, para mandar bem na sua prova do curso ${capitalize(nmCurso, true)}, temos algumas informações importantes para compartilhar:`,
    '• Leia as instruções gerais e específicas de cada questão com atenção;',
    `• A prova tem ${qtQuestoes} questões objetivas;`,
    '• As questões são de raciocínio lógico e interpretação de texto;',
    '• O tempo máximo para realizar é 120 minutos;',
    '• Você precisa acertar, pelo menos, 20% das questões;',
    '• Para terminar a prova, é necessário gravar as respostas ao final de cada questão;',
    'Fique tranquilo(a) e boa prova, nós sabemos que você consegue.',
  ];
  return (
    <View style={styles.linhas}>
      {linhas.map(linha => (
        <SharedTextoBody1Component key={linha}>{linha}</SharedTextoBody1Component>
      ))}
      <SharedSeparatorComponent marginVertical={10} />
      <SharedButtonComponent onPress={onIniciarProvaPress}>Iniciar prova</SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({linhas: {gap: 10}});
