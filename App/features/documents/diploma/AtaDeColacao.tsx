/*
 * Shows the text of the graduation minutes, filled in with the student's and the course's data,
 * and a radio button to agree to sign. It keeps no state and sends nothing: a press calls
 * onAssinar, and the parent hands the new flAssinar back.
 */
import {StyleSheet, View} from 'react-native';

import type {InfoConclusao} from '@/api/main/lyceum/conclusaoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedRadioComponent} from '@/shared/buttons/SharedRadioComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import type {AlunoFormado} from './useDiplomaDigitalScreenState';

interface Props {
  aluno: AlunoFormado;
  colacao?: InfoConclusao;
  flAssinar: boolean;
  onAssinar: () => void;
}

/**
 * The default covers a missing colacao, and absent years or course names become empty text, so the
 * sentence still renders, with gaps.
 */
export function AtaDeColacao({aluno, colacao = {}, flAssinar, onAssinar}: Props) {
  // Two dates appear: the ceremony's own inside the sentence, and the current one from
  // serverDateNow beside the city.
  const {ddmmyy, serverDateNow} = dateUtil();
  const {anoEncerramento, semEncerramento, dtColacao} = colacao;
  return (
    <View style={styles.ata}>
      <SharedTextoBody1Component>
        {'O(a) aluno(a) '}
        <Negrito>{aluno.nome}</Negrito>
        {`, Registro Acadêmico n°${aluno.ra}, concluiu o `}
        <Negrito>{`CURSO ${aluno.curso?.nmCurso ?? ''}`}</Negrito>
        {` no ano/semestre ${anoEncerramento ?? ''}/${semEncerramento ?? ''}`}
        {`, e assina a presente ata de colação de grau realizada em ${ddmmyy(dtColacao)}.\n`}
        <Negrito>{`${EnvironmentConfig.cidadeSede}, ${ddmmyy(serverDateNow())}`}</Negrito>
      </SharedTextoBody1Component>
      <SharedRadioComponent status={flAssinar} onPress={onAssinar}>
        <SharedTextoBody1Component>ASSINAR</SharedTextoBody1Component>
      </SharedRadioComponent>
    </View>
  );
}

/**
 * Takes a single string, which is why the callers join their parts in a template first.
 */
const Negrito = ({children}: {children: string}) => (
  <SharedTextoBody1Component style={styles.negrito}>{children}</SharedTextoBody1Component>
);

const styles = StyleSheet.create({ata: {gap: 16}, negrito: {fontWeight: 'bold'}});
