/*
 * Draws the error report form, while useReporteErroState holds the fields and does the sending.
 * The one state kept here is whether the picture window is open. That window changes the same
 * arquivos as the hook, so the picture field shows the name of the first file as soon as it is
 * picked.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {TouchableField} from '@/shared/fields/TouchableField';
import {JanelaDoPrint} from './JanelaDoPrint';
import {useReporteErroState} from './useReporteErroState';

export function FormularioEnvioComponent({dsEmailParam}: {dsEmailParam?: string | null}) {
  // The hook takes the e-mail as an initial value, so a later change of dsEmailParam wouldn't
  // reach the field; the form has to be mounted once the address is known. A null address becomes
  // undefined to fit the hook's parameter.
  const {cdAluno, dsEmail, setDsEmail, dsMensagem, setDsMensagem, arquivos, setArquivos, flEnviando, send} =
    useReporteErroState(dsEmailParam ?? undefined);
  // The window is unmounted when closed, but the picked file survives because it is kept in the
  // hook.
  const [flJanela, setFlJanela] = useState(false);
  return (
    <View style={styles.campos}>
      <CustomTextInput
        mode="outlined"
        label="Usuário (R.A.) *"
        placeholder="Usuário (R.A.)"
        value={cdAluno ?? ''}
        disabled
      />
      <CustomTextInput
        mode="outlined"
        label="E-mail para contato *"
        placeholder="Digite seu e-mail"
        keyboardType="email-address"
        autoCapitalize="none"
        maxLength={255}
        value={dsEmail}
        onChangeText={setDsEmail}
      />
      <CustomTextAreaInput
        mode="outlined"
        label="Mensagem"
        placeholder="Mensagem"
        multiline
        numberOfLines={10}
        height={220}
        maxLength={1000}
        value={dsMensagem}
        onChangeText={setDsMensagem}
      />
      <TouchableField
        mode="outlined"
        label="Print da ocorrência (opcional)"
        placeholder="imagem_reportada.jpg"
        value={arquivos[0]?.name ?? ''}
        icon="paperclip"
        expanded={flJanela}
        onPress={() => setFlJanela(true)}
      />
      <SharedButtonComponent loading={flEnviando} onPress={() => void send()}>
        Confirmar
      </SharedButtonComponent>
      {flJanela && (
        <JanelaDoPrint arquivos={arquivos} setArquivos={setArquivos} onFechar={() => setFlJanela(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({campos: {gap: 12}});
