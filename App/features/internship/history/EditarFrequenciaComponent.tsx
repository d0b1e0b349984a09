/*
 * Shows the sheet in which a student corrects the hours and activities of one attendance entry.
 * EditarFrequenciaComponent waits for an entry and gives each one its own Formulario; the form's
 * draft and its sending live in useEditarFrequenciaComponentState. Each field reads from correcao
 * and reports its change through mudar, and the button starts the correction. While that runs,
 * flCorrigindo disables the fields and puts the button in its loading state.
 */
import {StyleSheet, View} from 'react-native';

import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {maskTime} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Metrics} from '@/theme/Metrics';
import {moderateScale} from '@/theme/moderateScale';
import {isEstagioObrigatorio} from '../contratoDoEstagio';
import {type EdicaoProps, useEditarFrequenciaComponentState} from './useEditarFrequenciaComponentState';

/**
 * The sheet exists before an entry has been tapped, so frequencia is optional here although the
 * form requires it. Closing isn't asked of the caller either: it is built from rbSheetRef.
 */
interface Props
  extends Omit<EdicaoProps, 'frequencia' | 'fecharBottomSheet'>, Pick<BottomSheetContentProps, 'rbSheetRef'> {
  frequencia?: EdicaoProps['frequencia'];
}

/**
 * Without an entry nothing is rendered, so the form's hook can rely on having one. The sheet's ref
 * is read only when the form asks to close, and a sheet that is already gone is ignored.
 */
export const EditarFrequenciaComponent = ({frequencia, rbSheetRef, ...props}: Props) =>
  frequencia ? (
    // Otherwise another day, tapped while the sheet opens, would get the values of the first one.
    <Formulario
      key={frequencia.idEstagioFrequenciaAluno}
      {...props}
      frequencia={frequencia}
      fecharBottomSheet={() => rbSheetRef.current?.close()}
    />
  ) : null;

/**
 * mudar takes just the field that changed, such as {horaInicio}, so no input has to know the rest
 * of the draft. Activities pass through removerApenasAlgunsEmotions first, so the draft holds the
 * filtered text. The token field appears only if isEstagioObrigatorio holds for the internship;
 * otherwise the draft's token keeps the value the hook gave it.
 */
function Formulario(props: EdicaoProps) {
  const {correcao, mudar, flCorrigindo, onEditarFrequenciaPress} = useEditarFrequenciaComponentState(props);
  // The entry's own date is shown as the original one and has no field, so this form can't move an
  // entry to another day.
  const {dtFrequencia} = props.frequencia;
  // Spread into each input so that all of them lock together during a correction. The const
  // assertion keeps mode as the literal 'outlined' instead of a plain string.
  const campo = {mode: 'outlined', disabled: flCorrigindo} as const;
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
            mask={maskTime}
            value={correcao.horaInicio}
            onChangeText={horaInicio => mudar({horaInicio})}
          />
        </View>
        <View style={styles.hora}>
          <CustomTextInput
            {...campo}
            label="Hora fim"
            placeholder="Informe a hora fim"
            mask={maskTime}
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
      {isEstagioObrigatorio(props.estagio) && (
        <CustomTextInput
          {...campo}
          label="Token"
          placeholder="Digite o token"
          autoCapitalize="none"
          value={correcao.token}
          onChangeText={token => mudar({token})}
        />
      )}
      <SharedButtonComponent loading={flCorrigindo} onPress={onEditarFrequenciaPress}>
        Editar
      </SharedButtonComponent>
    </View>
  );
}

/**
 * Equal flex on both wrappers splits the row in half between start and end, whatever their
 * contents.
 */
const styles = StyleSheet.create({
  folha: {padding: Metrics.doubleBaseMargin, gap: 15},
  horas: {flexDirection: 'row', gap: 10},
  hora: {flex: 1},
});
