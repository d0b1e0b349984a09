/*
 * Shows the bottom sheets in two ways. Three are opened through refs and receive their content as
 * a component, while the fourth is rendered in place and follows a boolean. The content covers a
 * form that opens a further sheet, a long list that scrolls by itself, and a menu of options with
 * a secondary view.
 */
import {useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {List} from 'react-native-paper';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedAnimatedBottomSheet} from '@/shared/sheets/SharedAnimatedBottomSheet';
import {
  type BottomSheetContentProps,
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {
  type SecondaryViewProps,
  SharedOpcoesBottomSheetComponent,
} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

/**
 * TelaSecundaria can be named here, above its definition, because function declarations are
 * hoisted; a const arrow function would fail when the module loads.
 */
const opcoes = [
  {id: 1, dsLabel: 'Acompanhamento', cdIcone: 'chart-line', componente: TelaSecundaria},
  {id: 2, dsLabel: 'Escondida', cdIcone: 'eye-off', flHidden: true},
  {id: 3, dsLabel: 'Horários e locais das aulas práticas', cdIcone: 'clock-outline'},
];
/**
 * Runs from "Disciplina 1" to "Disciplina 300", as n starts at zero.
 */
const linhas = Array.from({length: 300}, (_, n) => `Disciplina ${n + 1}`);

export default function SheetsPage() {
  // Each ref is null until its sheet has mounted, which is why the buttons call open through ?.
  // and do nothing before that.
  const formulario = useRef<BottomSheetRef>(null);
  const lista = useRef<BottomSheetRef>(null);
  const menu = useRef<BottomSheetRef>(null);
  // SharedAnimatedBottomSheet has no ref here: it is open exactly while this is true, so its
  // backdrop must set it back to false.
  const [flMenuAberto, setFlMenuAberto] = useState(false);
  return (
    <View style={styles.tela}>
      <Pagina>
        <Exemplo titulo="Folhas">
          <SharedButtonComponent onPress={() => formulario.current?.open()}>Formulário</SharedButtonComponent>
          <SharedButtonComponent onPress={() => lista.current?.open()}>Lista longa</SharedButtonComponent>
          <SharedButtonComponent onPress={() => menu.current?.open()}>Opções</SharedButtonComponent>
          <SharedButtonComponent onPress={() => setFlMenuAberto(true)}>Folha no lugar</SharedButtonComponent>
        </Exemplo>
      </Pagina>
      <SharedBottomSheetComponent ref={formulario} component={Formulario} />
      <SharedBottomSheetComponent
        ref={lista}
        component={Lista}
        maxHeight={0.7}
        canScroll={false}
        bottomSheetProps={{flExibirBotaoFechar: true}}
      />
      <SharedBottomSheetComponent
        ref={menu}
        component={SharedOpcoesBottomSheetComponent}
        componentProps={{data: opcoes, disciplina: {cdShortname: 'DIR-101'}, flPossuiTelaSecundaria: true}}
      />
      <SharedAnimatedBottomSheet isOpen={flMenuAberto} backdropOnPress={() => setFlMenuAberto(false)}>
        <SharedOpcoesBottomSheetComponent data={opcoes} />
      </SharedAnimatedBottomSheet>
    </View>
  );
}

/**
 * Both refs come from the surrounding sheet. The toast goes to toastRef instead of a host of the
 * page's own, and rbSheetRef closes the sheet that holds this form.
 */
function Formulario({toastRef, rbSheetRef}: BottomSheetContentProps) {
  // Belongs to the nested sheet, so opening that one leaves rbSheetRef, and the form's own sheet,
  // alone.
  const outra = useRef<BottomSheetRef>(null);
  const [assunto, setAssunto] = useState('');
  const salvar = () =>
    ToastUtil.mostrar({
      dsTitulo: 'Sucesso!',
      dsSubtitulo: 'Salvo.',
      config: ToastUtil.getSuccessConfig,
      ref: toastRef,
    });
  return (
    <View style={styles.formulario}>
      <SharedBottomSheetTitleComponent>Reportar erro</SharedBottomSheetTitleComponent>
      <CustomTextInput label="Assunto" value={assunto} onChangeText={setAssunto} />
      <SharedButtonComponent onPress={salvar}>Salvar</SharedButtonComponent>
      <SharedButtonComponent onPress={() => outra.current?.open()}>Outra folha</SharedButtonComponent>
      <SharedButtonComponent mode="outlined" onPress={() => rbSheetRef.current?.close()}>
        Fechar
      </SharedButtonComponent>
      <SharedBottomSheetComponent ref={outra} component={Outra} />
    </View>
  );
}

function Outra() {
  return (
    <View style={styles.formulario}>
      <SharedBottomSheetTitleComponent>Sobre a outra</SharedBottomSheetTitleComponent>
    </View>
  );
}

/**
 * The FlatList does the scrolling, so its sheet is given canScroll={false}; inside another
 * vertical scroll view it would lose its windowing. The items are plain strings without a key or
 * id, so FlatList falls back to the index as key.
 */
function Lista() {
  return <FlatList data={linhas} renderItem={({item}) => <List.Item title={item} />} />;
}

function TelaSecundaria({cdShortName, onVoltarClick}: SecondaryViewProps) {
  return (
    <View style={styles.formulario}>
      <SharedTextoSpanComponent>Acompanhamento de {cdShortName}</SharedTextoSpanComponent>
      <SharedButtonComponent onPress={onVoltarClick}>Voltar</SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({tela: {flex: 1}, formulario: {padding: 20, gap: 12}});
