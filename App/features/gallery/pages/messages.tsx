/*
 * Opens message dialogs on the page, above a bottom sheet, and above a sheet opened from another
 * sheet. Messages are shown by passing an object to setMensagem from the shared provider, while
 * sheets are opened through refs. The handlers of the question answer with a toast that names the
 * way it was closed. The last section draws the message's content directly in the page.
 */
import {useRef} from 'react';
import {View} from 'react-native';

import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedMensagemModalComponent} from '@/shared/messages/SharedMensagemModalComponent';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {useTemaService} from '@/theme/useTemaService';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

const LONGA = 'O prazo para a entrega dos documentos termina na sexta-feira. '.repeat(40);

const avisar = (dsTitulo: string) =>
  ToastUtil.mostrar({dsTitulo, config: ToastUtil.getInfoConfig, ref: toast});

export default function MessagesPage() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const {colors} = useTemaService();
  // Null until the sheet mounts, so the button opens it with ?. at press time.
  const sheet = useRef<BottomSheetRef>(null);

  // The base for every question here. Variants spread it into a new object and override a few
  // fields, such as the long text, so this one is never altered and its handlers are shared by all
  // of them.
  const pergunta = {
    flExibir: true,
    dsTitulo: 'Atenção!',
    dsMensagem: 'Deseja remover o aliado?',
    dsBotaoPrimario: 'Excluir',
    onPress: () => avisar('Excluído'),
    flExibirBotaoSecundario: true,
    dsBotaoSecundario: 'Cancelar',
    // The three ways out have separate handlers, and each shows its own toast: 'Excluído' for the
    // primary button, 'Cancelado' for the secondary one and 'Dispensada' for closing.
    onBotaoSecundarioPress: () => avisar('Cancelado'),
    onClose: () => avisar('Dispensada'),
  };
  // The component under 'Conteúdo' gets a setMensagem that does nothing, so whatever it sets there
  // cannot reach the provider or hide the inline copy.
  return (
    <Pagina>
      <Exemplo titulo="Mensagem">
        <SharedButtonComponent
          onPress={() =>
            setMensagem({flExibir: true, dsTitulo: 'Sucesso!', dsMensagem: 'O erro foi reportado!'})
          }>
          Um botão
        </SharedButtonComponent>
        <SharedButtonComponent onPress={() => setMensagem(pergunta)}>Pergunta</SharedButtonComponent>
        <SharedButtonComponent
          onPress={() => setMensagem({...pergunta, dsTitulo: 'Documentos', dsMensagem: LONGA})}>
          Mensagem longa
        </SharedButtonComponent>
      </Exemplo>
      <Exemplo titulo="Sobre uma folha">
        <SharedButtonComponent onPress={() => sheet.current?.open()}>Abrir a folha</SharedButtonComponent>
        <SharedBottomSheetComponent
          ref={sheet}
          component={Folha}
          componentProps={{perguntar: () => setMensagem({...pergunta, flBottomSheet: true})}}
        />
      </Exemplo>
      <Exemplo titulo="Conteúdo">
        <View style={{backgroundColor: colors.surface, padding: 10}}>
          <SharedMensagemModalComponent mensagem={pergunta} setMensagem={() => undefined} />
        </View>
      </Exemplo>
    </Pagina>
  );
}

/**
 * The content of the first sheet. It owns the ref of a second sheet nested inside it and hands the
 * same perguntar on through componentProps. The question asked from either sheet is therefore
 * identical and carries flBottomSheet: true.
 */
function Folha({perguntar}: {perguntar: () => void}) {
  const outra = useRef<BottomSheetRef>(null);
  return (
    <View style={{padding: 20, gap: 8, minHeight: 500}}>
      <SharedButtonComponent onPress={perguntar}>Perguntar aqui</SharedButtonComponent>
      <SharedButtonComponent onPress={() => outra.current?.open()}>Abrir outra folha</SharedButtonComponent>
      <SharedBottomSheetComponent ref={outra} component={OutraFolha} componentProps={{perguntar}} />
    </View>
  );
}

/**
 * Its minimum height, 350 against 500 in Folha, makes the upper sheet's content shorter than the
 * lower one's.
 */
function OutraFolha({perguntar}: {perguntar: () => void}) {
  return (
    <View style={{padding: 20, minHeight: 350}}>
      <SharedButtonComponent onPress={perguntar}>Perguntar nesta</SharedButtonComponent>
    </View>
  );
}
