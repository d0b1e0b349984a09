/*
 * Shows one practical class, either as an offer or as the student's booking of it. The presence of
 * `ofertaAgendamentoItem` decides between the two: a booking shows its day and time, an offer can
 * show its capacity and free places. The caller decides whether a booking may still be changed and
 * handles every press. The list uses it for its rows and the booking form as a read-only header.
 */
import {StyleSheet, View} from 'react-native';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {RotuloValor} from '../../../shared/texts/RotuloValor';
import {getDataFormatadaDDMMYYYY, horarioDaAula} from './datasDaAula';

interface Props extends OfertaAgendamento {
  onPress?: () => void;
  onEditar?: () => void;
  onCancelar?: () => void;
  /**
   * Matters only for a booking. Without it the booking still shows its day and time, but neither
   * the "agendamento efetuado" note nor the buttons.
   */
  isPodeEditarCancelar?: boolean;
  /**
   * Removes only the two buttons; the note about a booking that can be changed stays.
   */
  flReadOnly?: boolean;
  /** Also hides how many places are free. */
  flOcultarSeparador?: boolean;
}

/**
 * The props named here are for display, and the rest is gathered in `oferta` as the class itself.
 * A new display prop must be named too, or it ends up among the data.
 */
export function ItemDadosOfertaAulasPraticasComponent({
  onPress,
  onEditar,
  onCancelar,
  isPodeEditarCancelar = false,
  flReadOnly = false,
  flOcultarSeparador = false,
  ...oferta
}: Props) {
  const {colors} = useTemaService();
  // This `dtOferta` opens the period of the offer, while `agendado.dtOferta` is the day of the
  // booked slot. The period appears only when both of its ends are present.
  const {ofertaAgendamentoItem: agendado, dtOferta, dtExpiraOferta} = oferta;
  const flAlteravel = Boolean(agendado) && isPodeEditarCancelar;
  return (
    <SharedContainerListagemComponent onPress={onPress}>
      {flAlteravel && (
        <SharedTextoSpanComponent textAlign="right" style={{color: smallTextColor(Colors.green, colors)}}>
          agendamento efetuado
        </SharedTextoSpanComponent>
      )}
      <View style={styles.linha}>
        <RotuloValor rotulo="Polo: " valor={oferta.nmPolo} />
        {dtOferta && dtExpiraOferta && (
          <RotuloValor
            rotulo="Período: "
            valor={`${getDataFormatadaDDMMYYYY(dtOferta)} - ${getDataFormatadaDDMMYYYY(dtExpiraOferta)}`}
          />
        )}
      </View>
      <RotuloValor rotulo="Espaço físico: " valor={oferta.nmSala} />
      <RotuloValor rotulo="Oferta: " valor={oferta.nmOferta} />
      {agendado && (
        <View style={styles.linha}>
          <RotuloValor rotulo="Dia: " valor={getDataFormatadaDDMMYYYY(agendado.dtOferta)} />
          <RotuloValor rotulo="Horário: " valor={horarioDaAula(agendado)} />
        </View>
      )}
      {!flOcultarSeparador && <View style={styles.separador} />}
      {!flOcultarSeparador && !agendado && (
        <View style={styles.linha}>
          <RotuloValor rotulo="Capacidade: " valor={oferta.nrCapacidadeAlunos} />
          <RotuloValor rotulo="Vagas disponíveis: " valor={oferta.qtdeDisponivel} />
        </View>
      )}
      {flAlteravel && !flReadOnly && (
        <View style={styles.botoes}>
          <SharedButtonComponent mode="outlined" style={styles.botao} onPress={onCancelar}>
            Cancelar
          </SharedButtonComponent>
          <SharedButtonComponent style={styles.botao} onPress={onEditar}>
            editar
          </SharedButtonComponent>
        </View>
      )}
    </SharedContainerListagemComponent>
  );
}

/**
 * Two buttons with a basis of 120 and a gap of 10 need a width of 250 to stand side by side. On a
 * narrower card they wrap, and each grows to fill its own row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
  separador: {height: 1, marginVertical: 8, backgroundColor: Colors.iron},
  botoes: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  botao: {flexGrow: 1, flexBasis: 120},
});
