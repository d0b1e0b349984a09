/*
 * The row below a conversation in which the student types a message, attaches a file and sends
 * both. Text comes up from `CampoPost` through `onChange`, the file is managed by `useAnexo`, and
 * pressing the button merges them into one `NovaMensagem` for `onEnviar`. Drafts are handed in, so
 * this component's own state is just the current text and whether the attachment window is open.
 * It doesn't clear itself after sending: the parent does that by mounting it again under a new
 * key.
 */
import {useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Badge, IconButton} from 'react-native-paper';

import type {NovaMensagem} from '@/api/main/atendimentoTypes';
import {removerApenasAlgunsEmotions} from '@/core/texts/emoji';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {CampoPost} from '../../forum/views/CampoPost';
import {useAnexo} from '../useAnexo';
import {ModalAnexo} from './ModalAnexo';
import type {useMensagemDigitada} from './useMensagemDigitada';

interface Props extends Pick<ReturnType<typeof useMensagemDigitada>, 'rascunhos'> {
  /**
   * Locks the text field and the paperclip while a message is on its way, so that what is shown
   * stays what was sent.
   */
  flEnviando: boolean;
  avisar: (msg: string) => void;
  onEnviar: (mensagem: NovaMensagem) => void;
}

// At the phone's normal text size.
const LARGURA_DO_TEXTO = 120;

export function CampoMensagem({rascunhos, flEnviando, avisar, onEnviar}: Props) {
  const {colors} = useTemaService();
  // The text field's basis follows the font size: at a `fontScale` of 1.5 it is 120 * 1.5 = 180.
  // When the row can't hold that beside the buttons, it wraps instead of squeezing the text.
  const {fontScale} = useWindowDimensions();
  const {campoAnexo, flEnviandoAnexo, removerAnexo, anexoDaMensagem} = useAnexo(
    () => avisar('Ops! Tivemos um problema ao realizar o upload do arquivo.'),
    rascunhos.anexo,
  );
  // Starts empty even if there is a draft, so the send button stays disabled until the field
  // reports its text. An attachment without text can't be sent, because `disabled` looks at the
  // text alone.
  const [text, setText] = useState('');
  const [flModalVisivel, setFlModalVisivel] = useState(false);
  return (
    <View style={[styles.linha, readableWidth]}>
      <View>
        <IconButton
          icon="paperclip"
          iconColor={colors.onSurface}
          disabled={flEnviando}
          accessibilityLabel={campoAnexo.arquivos.length ? 'Anexo: 1 arquivo' : 'Anexar arquivo'}
          onPress={() => setFlModalVisivel(true)}
          style={styles.clipe}
        />
        {campoAnexo.arquivos.length > 0 && <Badge style={styles.quantidade}>1</Badge>}
      </View>
      <View style={[styles.texto, {flexBasis: LARGURA_DO_TEXTO * fontScale}]}>
        <CampoPost
          placeholder="Digite sua mensagem"
          draft={rascunhos.texto}
          editable={!flEnviando}
          limpar={removerApenasAlgunsEmotions}
          onChange={setText}
        />
      </View>
      <SharedButtonComponent
        loading={flEnviando || flEnviandoAnexo}
        disabled={!text}
        onPress={() => onEnviar({text, ...anexoDaMensagem})}
        contentStyle={styles.enviar}>
        Enviar
      </SharedButtonComponent>
      {flModalVisivel && (
        <ModalAnexo
          campoAnexo={campoAnexo}
          onFechar={() => setFlModalVisivel(false)}
          onCancelar={() => {
            // Cancelling drops the chosen file as well, whereas `onFechar` closes the window and
            // keeps it.
            removerAnexo();
            setFlModalVisivel(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    padding: 8,
    gap: 4,
  },
  clipe: {width: 48, height: 48, margin: 0, marginBottom: 3},
  quantidade: {position: 'absolute', top: 0, right: 0, backgroundColor: Colors.persianRed},
  texto: {flexGrow: 1, flexShrink: 1, minWidth: 0},
  enviar: {paddingHorizontal: 12, minHeight: 54},
});
