import {StyleSheet, View} from 'react-native';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {removerApenasAlgunsEmotions} from '../../../core/texts/emoji';
import {maskHora} from '../../../core/texts/mascaras';
import {SharedButtonComponent} from '../../../shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '../../../shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '../../../shared/fields/CustomTextInput';
import type {BottomSheetContentProps} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '../../../shared/texts/SharedTituloTelaComponent';
import {Metrics} from '../../../theme/Metrics';
import {moderateScale} from '../../../theme/moderateScale';
import {useEditarFrequenciaComponentState} from './useEditarFrequenciaComponentState';

interface Props {
  estagio: EstagioAluno;
  /** Missing only as long as none was chosen. */
  frequencia?: FrequenciaEstagio;
  buscarDados: () => void;
}

/** Corrects the times and activities of one day. */
export const EditarFrequenciaComponent = ({
  frequencia,
  rbSheetRef,
  ...props
}: Props & BottomSheetContentProps) =>
  frequencia ? (
    <Formulario {...props} frequencia={frequencia} fecharBottomSheet={() => rbSheetRef.current?.close()} />
  ) : null;

type FormularioProps = Parameters<typeof useEditarFrequenciaComponentState>[0];

function Formulario(props: FormularioProps) {
  const {correcao, mudar, onEditarFrequenciaPress, flInserindo} = useEditarFrequenciaComponentState(props);
  const {dtFrequencia} = props.frequencia;
  const campo = {mode: 'outlined', disabled: flInserindo} as const;
  return (
    <View style={styles.folha}>
      <SharedTituloTelaComponent
        dsTitulo="Editar frequência"
        dsSubtitulo={dtFrequencia ? `Data original da frequência: ${dtFrequencia}` : undefined}
        flAdicionarPadding={false}
      />
      <View style={styles.horas}>
        <View style={styles.hora}>
          <CustomTextInput
            {...campo}
            label="Hora início"
            placeholder="Informe a hora de início"
            mascara={maskHora}
            value={correcao.horaInicio}
            onChangeText={horaInicio => mudar({horaInicio})}
          />
        </View>
        <View style={styles.hora}>
          <CustomTextInput
            {...campo}
            label="Hora fim"
            placeholder="Informe a hora fim"
            mascara={maskHora}
            value={correcao.horaFim}
            onChangeText={horaFim => mudar({horaFim})}
          />
        </View>
      </View>
      <CustomTextAreaInput
        {...campo}
        multiline
        numberOfLines={30}
        height={moderateScale(200)}
        maxLength={1000}
        label="Atividades realizadas"
        placeholder="Descreva as atividades realizadas no período"
        value={correcao.dsAtividades}
        onChangeText={texto => mudar({dsAtividades: removerApenasAlgunsEmotions(texto)})}
      />
      {props.estagio.cdDisciplina ? (
        <CustomTextInput
          {...campo}
          label="Token"
          placeholder="Digite o token"
          autoCapitalize="none"
          value={correcao.token}
          onChangeText={token => mudar({token})}
        />
      ) : null}
      <SharedButtonComponent loading={flInserindo} onPress={() => void onEditarFrequenciaPress()}>
        Editar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin, gap: 15},
  horas: {flexDirection: 'row', gap: 10},
  hora: {flex: 1},
});
