/*
 * Lets an applicant type a CPF and search for enrolments, or go on to a new enrolment if the
 * search has found none. The state hook joins the text, its error, the search and the redirect,
 * and this component maps them to the field, the message and the button. Results have no view
 * here, because a successful search opens the list screen.
 */
import {StyleSheet, View} from 'react-native';
import {TextInput} from 'react-native-paper';

import {maskCpf} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {useAcompanharInscricaoState} from './useAcompanharInscricaoState';

export function AcompanharInscricaoComponent() {
  const {colors} = useTemaService();
  const {cdCpf, error, ...state} = useAcompanharInscricaoState();
  // The button needs a valid CPF, but the keyboard's done key calls `onBuscar` with an incomplete
  // one, too, and that is how the error for a short number appears. `disabled` looks only at the
  // CPF; a press during a running request is turned down in `onBuscar`. The clear icon goes
  // through `onChangeCpf`, so an old error disappears together with the digits.
  return (
    <View style={styles.conteudo}>
      <SharedTextoH6Component accessibilityRole="header">Digite seu CPF</SharedTextoH6Component>
      <CustomTextInput
        accessibilityLabel="CPF"
        mode="flat"
        mask={maskCpf}
        returnKeyType="done"
        value={cdCpf}
        // The answer of a running search belongs to the CPF with which the search began.
        editable={!state.flOcupado}
        onChangeText={state.onChangeCpf}
        onSubmitEditing={state.onBuscar}
        error={Boolean(error)}
        errorMessage={error}
        style={{backgroundColor: colors.surface}}
        right={
          <TextInput.Icon
            icon="close-circle"
            size={18}
            accessibilityLabel="Limpar"
            disabled={state.flOcupado}
            onPress={() => state.onChangeCpf('')}
          />
        }
      />
      {state.flNaoPossuiInscricoes && (
        <SharedTextoBody1Component>
          Você não possui inscrições no momento,{' '}
          <SharedTextoBody1Component
            accessibilityRole="link"
            style={styles.link}
            onPress={() => void state.onAbrirPaginaInscricao()}>
            clique aqui
          </SharedTextoBody1Component>{' '}
          e inscreva-se.
        </SharedTextoBody1Component>
      )}
      <SharedButtonComponent
        buttonColor={Colors.amber}
        textColor={Colors.midnight}
        loading={state.flOcupado}
        disabled={!state.flCpfValido}
        onPress={state.onBuscar}>
        {state.flRedirecionandoParaInscricao ? 'Redirecionando...' : 'Buscar'}
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {gap: 16, padding: 20, paddingTop: 4},
  link: {fontWeight: 'bold'},
});
