/*
 * Lets a student pick a day and then a time for one practical class, and confirm the choice in a
 * bottom sheet. The state hook supplies the load, both choices, the busy flag and the refs, and
 * labels, locks and sheet data are derived from them at each render. "Agendar" calls `onSalvar`,
 * while the sheet answers through `onAgendar` or `onFecharAlerta`. During a load a placeholder
 * replaces both fields and the button is disabled.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {AutoCompleteComponent} from '@/shared/fields/AutoCompleteComponent';
import {SharedDuasColunasPlaceHolderComponent} from '@/shared/lists/SharedDuasColunasPlaceHolderComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {useMenuSpace} from '@/shared/screens/menuSpace';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {useTemaService} from '@/theme/useTemaService';
import {ConfirmarAgendamentoAulasPraticasComponent} from './ConfirmarAgendamentoAulasPraticasComponent';
import {dadosDoAgendamento} from './horariosDaOferta';
import {ItemDadosOfertaAulasPraticasComponent} from './ItemDadosOfertaAulasPraticasComponent';
import {useFormularioAgendamentoAulasPraticasState} from './useFormularioAgendamentoAulasPraticasState';

/** Room for a date at normal text size. */
const LARGURA_DO_CAMPO = 130;

/**
 * The day is tested first, because a time means nothing without one. The label goes from
 * `Selecione o dia` to `Selecione um horário` and then to, for example, `Horário: 08:00 - 22:00`.
 */
function rotuloDoHorario(dia?: object, horario?: {name: string}) {
  if (!dia) return 'Selecione o dia';
  return horario ? `Horário: ${horario.name}` : 'Selecione um horário';
}

/**
 * Both lists ignore an empty selection, so a choice can be replaced here but not cleared. The time
 * list is also locked until there is a day, and both are locked during a booking, so the student
 * cannot alter the choice while it is being sent.
 */
export default function FormularioAgendamentoAulasPraticasScreen(
  props: ScreenProps<'FormularioAgendamentoAulasPraticasScreen'>,
) {
  const {colors} = useTemaService();
  const espacoDoMenu = useMenuSpace();
  const {toastRef, alertaAgendamentoBottomSheetRef, ...estado} =
    useFormularioAgendamentoAulasPraticasState(props);
  const {item, carga, diaSelecionado: dia, horarioSelecionado: horario, flAgendando} = estado;
  // The time list can include slots of other practical classes, so the place and room of the
  // chosen slot win over those of `item`. A value that is null or absent in the slot still comes
  // from `item`.
  const {nmPolo, nmSala} = horario ? dadosDoAgendamento(item, horario.data) : item;
  const escolhido = {color: colors.onSurface};
  // The basis grows with the text size, so that the fields wrap instead of squeezing their labels.
  // At a font scale of 1.5 each asks for 195, and the two share a row only if it is at least 400
  // wide, gap included.
  const campo = [styles.campo, {flexBasis: LARGURA_DO_CAMPO * useWindowDimensions().fontScale}];
  return (
    <View style={styles.cheia}>
      <ScreenFrame fundo={colors.surface}>
        <ItemDadosOfertaAulasPraticasComponent {...item} flReadOnly flOcultarSeparador />
        {carga.flFetching ? (
          <SharedDuasColunasPlaceHolderComponent />
        ) : (
          <>
            <LoadFailure load={carga} />
            <View style={styles.linha}>
              <View style={campo}>
                <AutoCompleteComponent
                  dataSource={estado.diasDataSource}
                  dummyDataSource={estado.diasDataSource}
                  placeholder="Dia"
                  selectedLabel={dia ? `Dia: ${dia.name}` : 'Dia'}
                  selectedValue={dia}
                  selectLabelTextStyle={[styles.comoVem, dia && escolhido]}
                  disabled={flAgendando}
                  onItemSelect={(_, novo) => novo && estado.onSelecionarDia(novo)}
                />
              </View>
              <View style={campo}>
                <AutoCompleteComponent
                  dataSource={estado.horariosDataSource}
                  dummyDataSource={estado.horariosDataSource}
                  placeholder="Horário"
                  selectedLabel={rotuloDoHorario(dia, horario)}
                  selectedValue={horario}
                  selectLabelTextStyle={[styles.comoVem, horario && escolhido]}
                  disabled={flAgendando || !dia}
                  onItemSelect={(_, novo) => novo && estado.onSelecionarHorario(novo)}
                />
              </View>
            </View>
          </>
        )}
        <SharedEspacoVerticalComponent height={15} />
        <SharedButtonComponent
          disabled={!dia || !horario || carga.flFetching || flAgendando}
          loading={flAgendando}
          onPress={estado.onSalvar}>
          Agendar
        </SharedButtonComponent>
      </ScreenFrame>
      <SharedBottomSheetComponent
        ref={alertaAgendamentoBottomSheetRef}
        component={ConfirmarAgendamentoAulasPraticasComponent}
        componentProps={{
          nmPolo,
          nmSala,
          dtAgendamento: dia?.name,
          horario: horario?.name,
          flAgendando,
          onAgendar: estado.onAgendar,
          onVoltar: estado.onFecharAlerta,
        }}
      />
      <View pointerEvents="none" style={[styles.avisos, {bottom: espacoDoMenu}]}>
        <ToastHost ref={toastRef} renderTypes={ToastUtil.renderTypes} />
      </View>
    </View>
  );
}

/**
 * `avisos` leaves out `bottom`, which depends on the menu space and is added at render. That view
 * covers the content, so it needs `pointerEvents="none"` to let touches through to the form.
 */
const styles = StyleSheet.create({
  cheia: {flex: 1},
  avisos: {position: 'absolute', top: 0, left: 0, right: 0},
  linha: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  campo: {flexGrow: 1, flexShrink: 1},
  comoVem: {textTransform: 'none'},
});
