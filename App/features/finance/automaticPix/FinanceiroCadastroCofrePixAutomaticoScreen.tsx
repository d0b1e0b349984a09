/*
 * Shows the form that registers an account for automatic Pix or changes a registered one. The
 * values, loading and sending live in useCadastroPixAutomaticoState: inputs read from campos and
 * give back the one field that changed through preencher. For a registered account the bank,
 * branch, account and holder are locked, which leaves the kinds of title to change. The student
 * must tick the consent box before flPodeEnviar lets the form be sent.
 */
import {StyleSheet, View} from 'react-native';

import type {ScreenProps} from '@/core/navigation/routeTypes';
import {mask} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedCheckboxComponent} from '@/shared/buttons/SharedCheckboxComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedRenderizarInputOuLoadingComponent} from '@/shared/lists/SharedRenderizarInputOuLoadingComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {CabecalhoPixAutomatico} from './CabecalhoPixAutomatico';
import {alternarTipo, isDocumentoInvalido, TIPOS_DE_TITULO} from './contaPixAutomatico';
import {useCadastroPixAutomaticoState} from './useCadastroPixAutomaticoState';

/**
 * Both masks are defined outside the component, so the inputs get the same function on every
 * render. The account pattern has room for more characters than the branch pattern.
 */
const maskAgencia = (texto: string) => mask(texto, '99999999999');
const maskConta = (texto: string) => mask(texto, '99999999999999');

export default function FinanceiroCadastroCofrePixAutomaticoScreen({
  route,
}: ScreenProps<'FinanceiroCadastroCofrePixAutomaticoScreen'>) {
  // The list opens this screen without params for a new account, so itemParaAtualizar may be
  // undefined and the hook then starts from an empty item.
  const {itemParaAtualizar} = route.params ?? {};
  const estado = useCadastroPixAutomaticoState(itemParaAtualizar);
  // flAtualizar needs both an id and an ispb. An item with an id but no ispb is therefore filled
  // in like a new account, with its fields unlocked, but still gets the Remover button, which asks
  // for the id alone.
  const {flAtualizar, campos, preencher, bancos} = estado;
  // Gives way to "Sucesso!" once flConcluido is set, which happens after a removal as well as
  // after a save.
  const rotulo = flAtualizar ? 'Atualizar Recorrência' : 'Solicitar Recorrência';
  // Null texts are passed to the inputs as '' so that they stay controlled. The bank menu uses the
  // whole bank object as its value, because campos.bank must be an entry of the loaded list. A
  // press on a kind of title sends the complete new list: with ['M'] ticked, pressing Serviço
  // stores ['M', 'S']. preencher replaces a field as a whole, so sending just 'S' would drop the
  // 'M'.
  return (
    <ScreenFrame style={styles.pagina}>
      <CabecalhoPixAutomatico
        dsTitulo={flAtualizar ? 'Atualizar Pix Automático' : 'Cadastro de Pix Automático'}
        dsSubtitulo={`${flAtualizar ? 'Atualize' : 'Cadastre'} aqui a conta e selecione quais os tipos de títulosque serão automatizados com o Pix`}
      />
      <SharedRenderizarInputOuLoadingComponent flFetching={estado.flCarregando}>
        <LoadFailure load={bancos} defaultFailureText="Ocorreu um erro ao buscar os dados" />
        <CustomSelectMenu
          placeholder="Selecione o banco"
          data={bancos.data}
          value={campos.bank}
          labelExtractor={({name}) => name}
          valueExtractor={banco => banco}
          onChangeText={bank => preencher({bank})}
          disabled={flAtualizar}
        />
      </SharedRenderizarInputOuLoadingComponent>
      <View style={styles.linha}>
        <View style={styles.campo}>
          <CustomTextInput
            mode="outlined"
            label="Agência"
            placeholder="123456"
            mask={maskAgencia}
            value={campos.agency ?? ''}
            onChangeText={agency => preencher({agency})}
            disabled={flAtualizar}
          />
        </View>
        <View style={styles.campo}>
          <CustomTextInput
            mode="outlined"
            label="Conta"
            placeholder="5432"
            mask={maskConta}
            value={campos.account ?? ''}
            onChangeText={account => preencher({account})}
            disabled={flAtualizar}
          />
        </View>
      </View>
      <CustomTextInput
        mode="outlined"
        label="Nome"
        placeholder="Nome"
        value={campos.name ?? ''}
        onChangeText={name => preencher({name})}
        disabled={flAtualizar}
      />
      <CustomTextInput
        mode="outlined"
        label="CPF ou CNPJ do titular"
        placeholder="CPF ou CNPJ do titular"
        value={campos.document ?? ''}
        onChangeText={document => preencher({document})}
        error={isDocumentoInvalido(campos.document)}
        errorMessage="CPF ou CNPJ inválido"
        disabled={flAtualizar}
      />

      <View>
        <SharedTextoSpanComponent style={styles.negrito}>
          Selecione o tipo de título que deseja pagar automaticamente:
        </SharedTextoSpanComponent>
        <SharedTextoCaptionComponent>
          Caso já existir uma Conta para o mesmo tipo, será substituído por este.
        </SharedTextoCaptionComponent>
        {TIPOS_DE_TITULO.map(([tipo, nome]) => (
          <SharedCheckboxComponent
            key={tipo}
            flUsarContainer
            dsCheckbox={nome}
            status={campos.charge?.includes(tipo)}
            onPress={() => preencher({charge: alternarTipo(campos.charge, tipo)})}
          />
        ))}
      </View>
      <SharedSeparatorComponent />
      <SharedCheckboxComponent
        flUsarContainer
        dsCheckbox="Aceito em cadastrar uma nova Conta para os títulos selecionados."
        status={estado.flAceito}
        onPress={() => estado.setFlAceito(flAceito => !flAceito)}
      />
      <SharedButtonComponent
        loading={estado.flEnviando}
        disabled={!estado.flPodeEnviar}
        onPress={() => void estado.onCadastrarPixAutomatico()}>
        {estado.flConcluido ? 'Sucesso!' : rotulo}
      </SharedButtonComponent>
      {Boolean(itemParaAtualizar?.id) && (
        <SharedButtonComponent
          mode="text"
          cor={Colors.redRibbon}
          loading={estado.flRemovendo}
          disabled={estado.flConcluido}
          onPress={estado.onRemoverPixAutomatico}>
          Remover
        </SharedButtonComponent>
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  pagina: {gap: 16},
  linha: {flexDirection: 'row', gap: 12},
  campo: {flex: 1},
  negrito: {fontWeight: 'bold'},
});
