import {StyleSheet, View} from 'react-native';

import type {HorarioAvaliacao} from '../../../../api/main/agendamentoTypes';
import {dateUtil} from '../../../../core/dates/dateUtil';
import {juntar} from '../../../../core/texts/juntar';
import {SharedButtonComponent} from '../../../../shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '../../../../shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '../../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../../theme/Colors';
import {Fonts} from '../../../../theme/Fonts';
import {Metrics} from '../../../../theme/Metrics';
import {moderateScale} from '../../../../theme/moderateScale';
import {formatarDia} from '../formatarDia';
import type {DiaAvaliacao} from './diasDaAvaliacao';

interface Props {
  horarioAgendamento: DiaAvaliacao;
  onAgendar: (horario: HorarioAvaliacao) => void;
  onCancelar: (horario: HorarioAvaliacao) => void;
}

/** The slots of one day. */
export const ListagemHorariosDisponiveisComponent = ({
  horarioAgendamento: {dtAvaliacao, vagasTotais, item},
  onAgendar,
  onCancelar,
}: Props) => (
  <View style={styles.folha}>
    <SharedTextoSpanComponent accessibilityRole="header" style={styles.titulo}>
      {juntar(
        ' | ',
        formatarDia(dtAvaliacao, 'dddd'),
        dateUtil().ddmmyy(dtAvaliacao),
        `${vagasTotais} vagas`,
      )}
    </SharedTextoSpanComponent>
    {item.map(horario => (
      <SharedContainerListagemComponent key={horario.idHorario} containerStyle={styles.cartao}>
        <View style={styles.vagas}>
          <SharedTextoSpanComponent>
            {horario.nrVagasDisponiveis ?? 0} {Number(horario.nrVagasDisponiveis) === 1 ? 'vaga' : 'vagas'}
          </SharedTextoSpanComponent>
          {horario.dsIndisponivel && (
            <SharedTextoSpanComponent style={styles.indisponivel}>
              {horario.dsIndisponivel}
            </SharedTextoSpanComponent>
          )}
        </View>
        <SharedTextoSpanComponent>
          Horário da avaliação: {juntar(' - ', horario.hrInicial, horario.hrFinal)}
        </SharedTextoSpanComponent>
        <View style={styles.botoes}>
          {horario.flPodeCancelarAgendamento && (
            <SharedButtonComponent
              mode="outlined"
              textColor={Colors.redRibbon}
              onPress={() => onCancelar(horario)}>
              Cancelar agendamento
            </SharedButtonComponent>
          )}
          {horario.flPodeAgendar && (
            <SharedButtonComponent onPress={() => onAgendar(horario)}>Agendar</SharedButtonComponent>
          )}
        </View>
      </SharedContainerListagemComponent>
    ))}
  </View>
);

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin},
  titulo: {fontWeight: 'bold', marginBottom: 10},
  cartao: {gap: 8},
  vagas: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10},
  indisponivel: {color: Colors.amber, fontSize: moderateScale(Fonts.size.tiny)},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10},
});
