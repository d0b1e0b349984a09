import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {dateUtil} from '../../../core/dates/dateUtil';
import {parseWallClock} from '../../../core/dates/saoPaulo';
import {position} from '../../../core/platform/phone/position';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '../../../shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {moderateScale} from '../../../theme/moderateScale';
import {useEstagioService} from '../useEstagioService';
import type {LancarPresencaProps} from './EstagioLancarPresencaComponent';
import {isEstagioObrigatorio, isFinalizada, registroDoFim} from './registroDePresenca';
import {useEnvioDePresenca} from './useEnvioDePresenca';

interface Props extends LancarPresencaProps {
  frequencia: FrequenciaEstagio;
  /** When the student came here: the end of his day. */
  abertura: Dayjs;
}

/** Clocking out, with what was done on the day. */
export function FinalizarEstagioComponent({frequencia, abertura, ...props}: Props) {
  const {estagio} = props;
  const {finalizarFrequencia} = useEstagioService();
  const {enviar, flEnviando, avisarTokenObrigatorio} = useEnvioDePresenca(props);
  const [token, setToken] = useState('');
  const [dsAtividades, setDsAtividades] = useState<string>();
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onFinalizarEstagioClick = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrFim = abertura.format('HH:mm');
    const registro = registroDoFim({estagio, frequencia, token, dsAtividades, hrFim});
    enviar({
      enviar: async () => {
        await position.current();
        return finalizarFrequencia(registro);
      },
      chegou: isFinalizada,
      dsSucesso: 'Frequência registrada!',
    });
  };
  return (
    <View style={styles.formulario}>
      <View style={styles.horas}>
        <Hora rotulo="Hora de início" valor={horaDe(frequencia.dtFrequencia)} />
        <Hora rotulo="Hora de término" valor={abertura.format('HH:mm:ss')} />
      </View>
      <CustomTextAreaInput
        mode="outlined"
        label="Atividades realizadas"
        placeholder="Descreva as atividades realizadas no período"
        multiline
        maxLength={1000}
        numberOfLines={30}
        height={moderateScale(200)}
        disabled={flEnviando}
        value={dsAtividades}
        onChangeText={setDsAtividades}
      />
      {flObrigatorio && (
        <CustomTextInput
          mode="outlined"
          label="Token"
          placeholder="Digite o token"
          autoCapitalize="none"
          autoCorrect={false}
          disabled={flEnviando}
          value={token}
          onChangeText={setToken}
        />
      )}
      <SharedButtonComponent loading={flEnviando} onPress={onFinalizarEstagioClick}>
        Finalizar
      </SharedButtonComponent>
    </View>
  );
}

const horaDe = (dtFrequencia?: string | null) =>
  dateUtil().hhmm(parseWallClock(dtFrequencia ?? '', 'DD/MM/YYYY HH:mm'));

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
