/*
 * The form for a new support ticket, revealed step by step: the subject menu appears once an area
 * is chosen, and the description and attachments once a subject is chosen. The hook holds the
 * values and does the saving, while the attachment state is shared by the part that uploads files
 * and the part that lists them.
 */
import {StyleSheet} from 'react-native';
import {Divider} from 'react-native-paper';

import {FormButton} from '@/shared/buttons/FormButton';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {AnexosAdicionados} from './AnexosAdicionados';
import {NovoAnexo} from './NovoAnexo';
import {SelecaoDoAtendimento} from './SelecaoDoAtendimento';
import {useNovoSaeScreenState} from './useNovoSaeScreenState';

export default function NovoSaeScreen() {
  // The attachments live in the hook rather than in the conditional block, so they don't vanish
  // merely because that block is unmounted while no subject is set. The remaining values stay
  // grouped in state: flTravado locks the description, and flSalvando swaps the save button for a
  // spinner.
  const {areas, area, escolherArea, assuntos, assunto, setAssunto, anexos, ...state} =
    useNovoSaeScreenState();
  return (
    <ScreenFrame style={styles.formulario}>
      <SharedTituloTelaComponent
        dsTitulo="Atendimento Eletrônico"
        dsSubtitulo="Cadastro de Solicitação"
        flAdicionarPadding={false}
      />
      <SelecaoDoAtendimento rotulo="Área *" carga={areas} escolhida={area} onEscolher={escolherArea} />
      {area && (
        <SelecaoDoAtendimento
          rotulo="Assunto *"
          carga={assuntos}
          escolhida={assunto}
          onEscolher={setAssunto}
        />
      )}
      {assunto && (
        <>
          <CustomTextAreaInput
            mode="outlined"
            label="Descrição *"
            placeholder="Descreva aqui sua solicitação"
            multiline
            height={140}
            maxLength={2000}
            editable={!state.flTravado}
            value={state.dsSolicitacao}
            onChangeText={state.setDsSolicitacao}
          />
          <Divider />
          <NovoAnexo anexos={anexos} />
          <AnexosAdicionados lista={anexos.listaAnexos} onRemover={anexos.remover} />
        </>
      )}
      {state.flSalvando ? (
        <SharedActivityIndicatorComponent style={styles.salvando} />
      ) : (
        <FormButton missingText={state.dsFalta} onPress={() => void state.salvar()}>
          Salvar
        </FormButton>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  formulario: {gap: 14},
  salvando: {minHeight: 48},
});
