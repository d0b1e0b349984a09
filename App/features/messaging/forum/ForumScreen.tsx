/*
 * Shows one forum topic, with its discussion when the forum takes replies. `ForumScreen` reads the
 * route and chooses between a text for missing data, the participative view and a read-only one.
 * `TopicoParticipativo` gets everything from `useTopicoState`: the state goes down as props and
 * the operations through `PaginaContext`. `FimDasDiscussoes` ends the list and tells whether it is
 * loading, empty or failed.
 */
import {StyleSheet} from 'react-native';

import type {Forum, Topico} from '@/api/main/forumTypes';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {AuthState} from '@/navigation/SharedWrapperReduxComponent';
import {AlertText} from '@/shared/alerts/AlertText';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {PaginaContext, usePagina} from './page/PaginaContext';
import type {EstadoDoTopico} from './page/TopicoAberto';
import {useTopicoState} from './page/useTopicoState';
import {ForumScreenAnexo} from './views/ForumScreenAnexo';
import {ForumScreenDiscussoes} from './views/ForumScreenDiscussoes';
import {ForumScreenMinhasParticipacoes} from './views/ForumScreenMinhasParticipacoes';
import {ForumScreenResposta} from './views/ForumScreenResposta';
import {ForumScreenTopo} from './views/ForumScreenTopo';
import {ForumScreenTopoDiscussoes} from './views/ForumScreenTopoDiscussoes';
import {ForumScreenTopoPrazos} from './views/ForumScreenTopoPrazos';

export default function ForumScreen({route, authState}: ScreenProps<'ForumScreen'> & AuthState) {
  const {colors} = useTemaService();
  // The route may come without params, so each of them counts as optional. A missing forum or
  // topic then leads to the text below instead of an error.
  const {forum, topico, cdShortname}: Partial<typeof route.params> = route.params ?? {};
  return (
    <ScreenFrame fundo={colors.surface} style={styles.tela}>
      {!forum || !topico ? (
        <SemConteudoComponent texto="Não foi possível carregar o tópico" />
      ) : forum.flResposta ? (
        <TopicoParticipativo
          forum={forum}
          topico={topico}
          cdShortname={cdShortname ?? ''}
          cdUsuario={authState.userDetail?.cdUsuario}
        />
      ) : (
        <>
          <ForumScreenTopoPrazos topicoPrazo={topico.prazoTopicoList} />
          <AlertText tipo="info" texto="Não é possível responder este tópico." />
          <ForumScreenTopo topico={topico} />
        </>
      )}
    </ScreenFrame>
  );
}

interface Props {
  forum: Forum;
  topico: Topico;
  /**
   * Empty when the route brings none.
   */
  cdShortname: string;
  /**
   * Undefined when the login state has no user details.
   */
  cdUsuario: string | undefined;
}

/**
 * A component of its own, so that `useTopicoState` runs only when forum and topic exist and
 * replies are allowed. Inside `ForumScreen` the hook would have to be called conditionally, which
 * React forbids.
 */
function TopicoParticipativo({forum, topico, cdShortname, cdUsuario}: Props) {
  const {pagina, estado, dialogs} = useTopicoState(topico, cdShortname, cdUsuario);
  // Posts and replies are keyed by their ids, so each keeps its component when the lists grow or
  // are filtered. The composer's key is a counter instead: raising it discards the composer with
  // its local state, which a change of `edicao` alone wouldn't do. The provider surrounds all of
  // them because `usePagina` throws outside it.
  return (
    <PaginaContext value={pagina}>
      <ForumScreenTopoPrazos topicoPrazo={topico.prazoTopicoList} />
      <ForumScreenTopo topico={topico} />
      <ForumScreenAnexo topicoAnexo={topico.topicoAnexoList} />
      {estado.participacoes.map(post => (
        <ForumScreenMinhasParticipacoes key={post.id} post={post} />
      ))}
      <ForumScreenResposta key={estado.nrComposicao} forum={forum} topico={topico} edicao={estado.edicao} />
      {dialogs}
      <ForumScreenTopoDiscussoes marcadas={estado.marcadas} />
      {estado.respostas.map(resposta => (
        <ForumScreenDiscussoes key={resposta.id} resposta={resposta} />
      ))}
      <FimDasDiscussoes {...estado} />
    </PaginaContext>
  );
}

/**
 * While loading without the filter, the spinner takes the place of the button. With `marcadas` on,
 * the button stays and shows the progress itself. After a failure the button is there again, so
 * the student can press it once more.
 */
function FimDasDiscussoes({respostas, marcadas, flBuscando, hasFailed}: EstadoDoTopico) {
  const {verMais} = usePagina();
  // Shown only with no replies on the screen and no load running, so a failure on a later page
  // brings no text here.
  const vazio = hasFailed ? 'Não foi possível buscar as respostas' : 'Seja o primeiro a comentar';
  return (
    <>
      {!respostas.length && !flBuscando && <SemConteudoComponent texto={vazio} exibirIcone={false} />}
      {flBuscando && !marcadas ? (
        <SharedActivityIndicatorComponent />
      ) : (
        <SharedButtonComponent mode="text" loading={flBuscando} onPress={verMais}>
          Ver mais
        </SharedButtonComponent>
      )}
    </>
  );
}

const styles = StyleSheet.create({tela: {gap: 10}});
