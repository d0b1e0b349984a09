/*
 * Lets students register the people who support them, with a form on top and the saved allies
 * below. The typed values, the load and the actions live in useAliadosComponentState, and this
 * component lays them out. A change in a field goes out through onChangeValor with the field's
 * name and comes back in aliado. Saving stays disabled until flCamposPreenchidos is true and no
 * load is running.
 */
import {StyleSheet, View} from 'react-native';

import {maskPhone} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import type {ConteudoAtividadeProps} from '../../menu/ItemMenuAtividades';
import {CartaoAliado} from './CartaoAliado';
import type {CampoDoAliado} from './formularioDoAliado';
import {useAliadosComponentState} from './useAliadosComponentState';

/**
 * The order here is the order on the screen. campo is the React key and the name under which a
 * value is read from aliado and reported back; the other properties go to the input as they are.
 */
const CAMPOS: ({campo: CampoDoAliado} & CustomTextInputProps)[] = [
  {campo: 'NM_ALIADO', label: 'Nome', placeholder: 'Informe o nome', autoCapitalize: 'none'},
  {
    campo: 'TP_GRAU_PARENTESCO',
    label: 'Grau de Parentesco',
    placeholder: 'Informe o grau de parentesco',
    autoCapitalize: 'none',
  },
  {
    campo: 'NR_TELEFONE',
    label: 'Telefone',
    placeholder: 'Telefone',
    keyboardType: 'phone-pad',
    mask: maskPhone,
  },
  {
    campo: 'NM_EMAIL',
    label: 'E-mail',
    placeholder: 'nome@exemplo.com',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
];

export function AliadosComponent({toastRef}: Pick<ConteudoAtividadeProps, 'toastRef'>) {
  // acoes gathers whatever else the hook returns, and it is spread onto the cards. A value added
  // to the hook's result therefore reaches them too, unless it is taken out by name here.
  const {carga, aliado, flCamposPreenchidos, onChangeValor, onSalvarPress, ...acoes} =
    useAliadosComponentState(toastRef);
  // The entry's props come after mode but before value and onChangeText, so an entry may change
  // the look of its field but not cut it off from the state. The ?? '' keeps a missing value from
  // appearing as the word "undefined" or "null". A card is keyed by its id or, where that is
  // missing, by the e-mail. With no allies, nothing stands below the introduction.
  return (
    <>
      <SharedTextoH6Component role="heading">Aliados do meu sucesso!</SharedTextoH6Component>
      <SharedTextoSpanComponent>
        Pessoas que estão no seu dia-a-dia, que apoiam você nos estudos e ajudam a vencer cada desafio!
      </SharedTextoSpanComponent>
      <SharedSeparatorComponent />
      <View style={styles.formulario}>
        {CAMPOS.map(({campo, ...props}) => (
          <CustomTextInput
            key={campo}
            mode="outlined"
            {...props}
            value={String(aliado[campo] ?? '')}
            onChangeText={valor => onChangeValor(valor, campo)}
          />
        ))}
        <SharedButtonComponent
          textColor={Colors.white}
          // A list that is still loading would replace the one with the new ally.
          disabled={!flCamposPreenchidos || carga.flFetching}
          onPress={() => void onSalvarPress()}>
          Salvar
        </SharedButtonComponent>
      </View>
      <SharedSeparatorComponent />
      <SharedTextoH6Component role="heading">Aliados cadastrados</SharedTextoH6Component>
      <SharedTextoSpanComponent style={styles.introducao}>
        Lista de pessoas que apoiam você nos estudos e ajudam a vencer cada desafio!
      </SharedTextoSpanComponent>
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={2} height={140} />}
        empty={<></>}
        defaultFailureText="Não foi possível carregar os aliados.">
        {aliados =>
          aliados.map(listado => (
            <CartaoAliado
              key={listado.ID_PLANO_DE_ESTUDO_ALIADOS ?? listado.NM_EMAIL}
              aliado={listado}
              {...acoes}
            />
          ))
        }
      </LoadedContent>
    </>
  );
}

const styles = StyleSheet.create({formulario: {gap: 10}, introducao: {marginBottom: 10}});
