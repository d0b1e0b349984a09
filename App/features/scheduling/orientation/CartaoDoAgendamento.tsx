/*
 * Shows one booking of the history with its day, hours and class name, and offers to delete it.
 * The card deletes nothing itself: it only calls `onDeletar`, and the caller does the rest.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import type {PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import {dateUtil} from '@/core/dates/dateUtil';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {Colors} from '@/theme/Colors';
import {RotuloValor} from '../../../shared/texts/RotuloValor';
import {diaDaTurma, horasDaTurma} from './turmas';

interface Props {
  agendamento: PortalTurmaInscricao;
  onDeletar: () => void;
}

export function CartaoDoAgendamento({agendamento, onDeletar}: Props) {
  // A booking can come without its class. The empty object keeps the reads below from throwing.
  const turma = agendamento.idPortalTurma ?? {};
  // The delete button is missing once the day of the class has passed; a class of today can still
  // be deleted.
  return (
    <SharedContainerListagemComponent>
      <View style={styles.linha}>
        <RotuloValor rotulo="Data: " valor={diaDaTurma(turma)} />
        <RotuloValor rotulo="Hora: " valor={horasDaTurma(turma)} />
      </View>
      <View style={styles.turma}>
        <View style={styles.nome}>
          <RotuloValor rotulo="Turma: " valor={turma.nmTurma} />
        </View>
        {!dateUtil().isBeforeToday(turma.dtAgendamento) && (
          <IconButton
            icon="delete"
            iconColor={Colors.red}
            accessibilityLabel="Excluir agendamento"
            onPress={onDeletar}
            style={styles.excluir}
          />
        )}
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * `nome` takes the free width, which pushes the delete button to the right edge.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  turma: {flexDirection: 'row', alignItems: 'center'},
  nome: {flex: 1},
  excluir: {width: 48, height: 48, margin: 0},
});
