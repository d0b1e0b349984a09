/*
 * Welcomes the student to the careers portal, plays a video about it and opens the portal with a
 * token from the server. The token is requested when the component appears, not when the button is
 * pressed, and the button stays disabled until it is there. The video is independent of this:
 * without a usable address it is left out and the rest still works.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {montarSourceWebView} from '@/core/texts/youtube';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {LoadFailure} from '@/shared/screens/LoadFailure';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {CustomWebView} from '@/shared/web/CustomWebView';

/**
 * Share of the window height given to the video: a window 800 high leaves it 216.
 */
const PARTE_DA_TELA = 0.27;

/**
 * video is unknown because EmpregabilidadeScreen passes a server parameter as it came; Video
 * checks it before use.
 */
export function BoasVindasCarrevo({video}: {video: unknown}) {
  const {buscarCarrevoToken} = mainApi();
  // The answer is reduced to the token itself, so token.data can go straight into the address.
  const token = useLoad(async () => {
    const answer = await buscarCarrevoToken();
    // A failed request gives false and a missing or empty token is falsy as well. All of these
    // become a failed load, so LoadFailure can report them and the button is not enabled without a
    // token.
    const data = answer.ok && answer.data?.token;
    return data ? {ok: true, data} : {ok: false};
  });
  return (
    <ScreenFrame style={styles.textos}>
      <SharedTituloTelaComponent dsTitulo="Bem-vindo(a) à Drovenalia Carreiras!" flAdicionarPadding={false} />
      <SharedTextoSpanComponent>
        Uma plataforma desenvolvida especialmente para te aproximar ainda mais das oportunidades do mercado de
        trabalho.
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>
        Cadastre seu currículo e conecte-se com seu futuro profissional.
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent style={styles.pergunta}>
        Quer saber como conectar seu talento ao seu futuro profissional?
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent>Assista ao vídeo.</SharedTextoSpanComponent>
      <Video endereco={video} />
      <LoadFailure load={token} defaultFailureText="Não foi possível carregar o conteúdo" />
      <SharedButtonComponent
        disabled={!token.data}
        // The server's token is a complete query, with the name of its parameter.
        onPress={() => void links.open(`${EnvironmentConfig.enderecoAutenticacaoCarrevo}?${token.data}`)}>
        Drovenalia Carreiras
      </SharedButtonComponent>
    </ScreenFrame>
  );
}

/**
 * Draws nothing if the address is not a text or montarSourceWebView makes no source of it. The
 * type is tested first because that function is given only texts.
 */
function Video({endereco}: {endereco: unknown}) {
  // The hook renders again when the window changes, so the height follows a rotation of the phone.
  const height = useWindowDimensions().height * PARTE_DA_TELA;
  const source = typeof endereco === 'string' && montarSourceWebView(endereco);
  return source ? (
    <View style={[styles.video, {height}]}>
      <CustomWebView source={source} />
    </View>
  ) : null;
}

/**
 * Without overflow 'hidden' the web view would cover the rounded corners of its frame.
 */
const styles = StyleSheet.create({
  textos: {gap: 16},
  pergunta: {fontWeight: 'bold'},
  video: {borderRadius: 15, overflow: 'hidden'},
});
