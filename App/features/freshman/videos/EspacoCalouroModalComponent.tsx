/*
 * Shows the window of one video: the player, the switch for the seen mark, the question whether it
 * was useful and what follows from the answer. The marks come in through `video` and changes go
 * out through the callbacks, so the window shows a new mark when the parent renders it again. A
 * "Não" opens the comment area, and a comment that was sent replaces that area with thanks. If the
 * saved answers couldn't be loaded, a retry appears and the answer buttons stay disabled.
 */
import {useRef} from 'react';
import {ScrollView, type ScrollViewInstance, View} from 'react-native';
import {Text} from 'react-native-paper';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {BotaoFechar} from '../space/BotaoFechar';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {BotaoUtil} from './BotaoUtil';
import {ComentarioDoVideo} from './ComentarioDoVideo';
import {EspacoCalouroObrigadoComponent} from './EspacoCalouroObrigadoComponent';
import {EspacoCalouroSwitchComponent} from './EspacoCalouroSwitchComponent';
import {PlayerDoVideo} from './PlayerDoVideo';
import {
  type EspacoCalouroModalProps,
  useEspacoCalouroModalComponentState,
} from './useEspacoCalouroModalComponentState';

const {azulCards, backdrop, background, branco, lightBorder, preto} = EspacoCalouroCores;

export function EspacoCalouroModalComponent(props: EspacoCalouroModalProps) {
  const {video, interacoes, onAlterarVisto, onFechar} = props;
  // The rest, `opiniao`, holds the comment, its setter, the failure flag and the send handler,
  // which are passed on to the comment area under the same names. A new field returned by the hook
  // would end up there too.
  const {flSemRespostas, flObrigado, flEnviando, onUtilPress, ...opiniao} =
    useEspacoCalouroModalComponentState(props);
  const {top, bottom} = useSafeareaService();
  const conteudo = useRef<ScrollViewInstance>(null);
  // After an answer the window stays at its end, so that the keyboard doesn't cover the field for a comment.
  const flNoFim = useRef(false);
  // Runs on each change of the view's layout or of its content's size, for example when the
  // keyboard shrinks the window or the comment area appears. It does nothing until the flag is
  // set, so the window opens at its top. The flag is a ref because changing it needs no new
  // render.
  const manterNoFim = () => {
    if (flNoFim.current) conteudo.current?.scrollToEnd({animated: true});
  };
  // Focusing the field scrolls at once and also sets the flag, so that a later change of size
  // scrolls again. This covers a comment area that was already there when the window opened, with
  // no answer pressed before.
  const irAoFim = () => {
    flNoFim.current = true;
    manterNoFim();
  };
  // Gives the props that differ between the two buttons. `video.util` is null before an answer,
  // which equals neither true nor false, so neither button looks chosen. Both are locked during
  // loading and sending, so an answer can't change while its comment is on the way.
  const botaoUtil = (util: boolean) => ({
    flEscolhido: video.util === util,
    disabled: interacoes.flFetching || flSemRespostas || flEnviando,
    // The flag is set before the answer, because the answer changes the content and the size
    // handler then has to find it set.
    onPress: () => {
      flNoFim.current = true;
      onUtilPress(util);
    },
  });

  return (
    <OverlayWindow animationType="fade" onBack={onFechar}>
      <View style={[styles.fundo, {paddingTop: top, paddingBottom: bottom}]}>
        <View style={styles.caixa}>
          <ScrollView
            ref={conteudo}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            onLayout={manterNoFim}
            onContentSizeChange={manterNoFim}
            style={styles.papel}
            contentContainerStyle={styles.conteudo}>
            <BotaoFechar
              tamanho={40}
              raio={8}
              icone={{size: 22, color: azulCards}}
              borda={lightBorder}
              bordaPressionada={azulCards}
              onPress={onFechar}
            />
            <Text accessibilityRole="header" style={styles.titulo}>
              {video.titulo}
            </Text>
            <PlayerDoVideo endereco={video.video} />
            <View style={styles.visto}>
              <EspacoCalouroSwitchComponent
                rotulo="Marcar como visto"
                valor={video.flVisto}
                onValueChange={onAlterarVisto}
              />
              <Text style={styles.rotuloVisto}>Marcar como visto</Text>
            </View>
            <Text style={styles.pergunta}>Esse conteúdo foi útil?</Text>
            <View style={styles.respostas}>
              <BotaoUtil rotulo="Sim" icone="thumb-up-off-alt" {...botaoUtil(true)} />
              <BotaoUtil rotulo="Não" icone="thumb-down-off-alt" {...botaoUtil(false)} />
            </View>
            {flSemRespostas && (
              <View style={styles.falha}>
                <SemConteudoComponentRefresh
                  texto="Não foi possível carregar as informações."
                  textColor={background}
                  onRefresh={() => void interacoes.fetch()}
                />
              </View>
            )}
            {flObrigado && <EspacoCalouroObrigadoComponent />}
            {!flObrigado && video.util === false && (
              <ComentarioDoVideo {...opiniao} flEnviando={flEnviando} onFocus={irAoFim} />
            )}
          </ScrollView>
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * The sheet is only as tall as its content, since `flexGrow: 0` undoes the default growth of a
 * ScrollView. The box limits it to 90% of the height, beyond which the content scrolls.
 */
const styles = ScaledSheet.create({
  fundo: {flex: 1, justifyContent: 'center', backgroundColor: backdrop},
  caixa: {
    alignSelf: 'center',
    flexShrink: 1,
    width: '100%',
    maxWidth: 560,
    maxHeight: '90%',
    paddingHorizontal: 16,
  },
  papel: {flexGrow: 0, borderRadius: 24, backgroundColor: branco},
  conteudo: {padding: 16},
  titulo: {
    marginTop: 8,
    color: background,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '20@ms',
    lineHeight: '26@ms',
  },
  visto: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24},
  rotuloVisto: {
    flexShrink: 1,
    color: background,
    fontFamily: Fonts.type.robotoMedium,
    fontSize: '14@ms',
  },
  pergunta: {
    marginTop: 24,
    marginBottom: 12,
    color: preto,
    fontFamily: Fonts.type.robotoBold,
    fontSize: '16@ms',
  },
  respostas: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  falha: {marginTop: 12},
});
