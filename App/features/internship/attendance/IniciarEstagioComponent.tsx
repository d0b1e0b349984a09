import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {useEstagioService} from '../useEstagioService';
import type {LancarPresencaProps} from './EstagioLancarPresencaComponent';
import {isEstagioObrigatorio, registroDeInicio, type TipoEndereco} from './registroDePresenca';
import {useEnvioDePresenca} from './useEnvioDePresenca';

interface Props extends LancarPresencaProps {
  tipoEndereco: TipoEndereco;
}

/** The last step of clocking in. The day begins at the time that stands here, however long the student takes. */
export function IniciarEstagioComponent({tipoEndereco, ...props}: Props) {
  const {estagio, coordenadas} = props;
  const {salvarFrequencia} = useEstagioService();
  const {enviar, flEnviando, avisarTokenObrigatorio} = useEnvioDePresenca(props);
  const [abertura] = useState(() => dayjs());
  const [token, setToken] = useState('');
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onIniciarEstagioPress = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrInicio = abertura.format('HH:mm');
    const registro = registroDeInicio({estagio, coordenadas, tipoEndereco, token, hrInicio});
    enviar({
      enviar: () => salvarFrequencia(registro),
      chegou: frequencia => frequencia !== undefined,
      dsSucesso: 'Sua presença foi realizada com sucesso!',
    });
  };
  return (
    <View style={styles.passo}>
      <SharedTituloTelaComponent
        dsTitulo={abertura.format('DD/MM/YYYY HH:mm:ss')}
        dsSubtitulo="Seu estágio iniciará nesta data e hora "
        flAdicionarPadding={false}
      />
      {flObrigatorio && (
        <CustomTextInput
          mode="outlined"
          label="Token **"
          placeholder="Digite o token"
          maxLength={10}
          autoCorrect={false}
          disabled={flEnviando}
          value={token}
          onChangeText={setToken}
        />
      )}
      <SharedButtonComponent loading={flEnviando} onPress={onIniciarEstagioPress}>
        Iniciar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({passo: {gap: 20}});
