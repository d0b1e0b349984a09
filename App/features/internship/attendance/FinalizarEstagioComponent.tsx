/*
 * Shows the form that ends a day's internship: the start and end times, a description of the
 * activities and, in some cases, a token. The texts live in the state hook, which also supplies
 * the end time and the action of the button. The start time prefers `hrInicio` and falls back to
 * the time part of `dtFrequencia`, which is read as day, month, year, hour and minute; an empty
 * `hrInicio` also triggers the fallback.
 */
import {StyleSheet, View} from 'react-native';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {parseWallClock} from '@/core/dates/saoPaulo';
import {Appeared} from '@/core/touch/Appeared';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {moderateScale} from '@/theme/moderateScale';
import {
  type FinalizarEstagioProps,
  useFinalizarEstagioComponentState,
} from './useFinalizarEstagioComponentState';

export function FinalizarEstagioComponent(props: FinalizarEstagioProps) {
  // `flObrigatorio` decides whether the token field exists at all. `flInserindo` marks a running
  // submission: it locks both fields, so the visible text can't drift from what is being sent, and
  // puts the button into its loading state.
  const {flObrigatorio, flInserindo, ...estado} = useFinalizarEstagioComponentState(props);
  return (
    <View style={styles.formulario}>
      <View style={styles.horas}>
        <Hora rotulo="Hora de início" valor={inicioDe(props.frequencia)} />
        <Hora rotulo="Hora de término" valor={estado.termino.format('HH:mm:ss')} />
      </View>
      <CustomTextAreaInput
        mode="outlined"
        label="Atividades realizadas"
        placeholder="Descreva as atividades realizadas no período"
        multiline
        maxLength={1000}
        numberOfLines={30}
        height={moderateScale(200)}
        disabled={flInserindo}
        value={estado.dsAtividades}
        onChangeText={estado.setDsAtividades}
      />
      {flObrigatorio && (
        <CustomTextInput
          mode="outlined"
          label="Token"
          placeholder="Digite o token"
          autoCapitalize="none"
          autoCorrect={false}
          disabled={flInserindo}
          value={estado.token}
          onChangeText={estado.setToken}
        />
      )}
      <SharedButtonComponent loading={flInserindo} onPress={estado.onFinalizarEstagioClick}>
        Finalizar
      </SharedButtonComponent>
      <Appeared />
    </View>
  );
}

/** A correction changes `hrInicio`, but not the time in `dtFrequencia`. */
const inicioDe = ({hrInicio, dtFrequencia}: FrequenciaEstagio) =>
  hrInicio || dateUtil().hhmm(parseWallClock(dtFrequencia ?? '', 'DD/MM/YYYY HH:mm'));

/**
 * Takes a time that is already formatted, since the two come from different sources: the end is
 * formatted with seconds, whereas the start is shown as the record gives it or as the fallback
 * builds it.
 */
const Hora = ({rotulo, valor}: {rotulo: string; valor: string}) => (
  <View style={styles.hora}>
    <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
    <SharedTextoBody1Component>{valor}</SharedTextoBody1Component>
  </View>
);

const styles = StyleSheet.create({
  formulario: {gap: 20},
  horas: {flexDirection: 'row', gap: 20},
  hora: {flex: 1},
});
