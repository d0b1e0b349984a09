/*
 * Shows the forums of a subject as expanded accordions with their topics, or in the same layout
 * the social room. The state hook supplies the load and the handler for a pressed topic, and one
 * flag selects both what the hook is asked for and the texts. The load passes through
 * `LoadedContent`, which receives a placeholder, a failure text, an empty state and the renderer
 * of the list. Every reload offered here fetches the whole list again.
 */
import {StyleSheet, View} from 'react-native';

import type {Forum} from '@/api/main/forumTypes';
import {CustomAccordionComponent} from '@/shared/accordions/CustomAccordionComponent';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {LinhaTopico} from '../forum/list/LinhaTopico';
import {useForumComponentState} from '../forum/list/useForumComponentState';

/**
 * Both props are optional. Without them the component shows the forums and has no sheet to close.
 */
interface Props {
  isBuscarComoSalaDoCafe?: boolean;
  /** Closed when a topic opens. */
  parentBottomSheet?: Partial<BottomSheetRef>;
}

const textosDoForum = {
  vazio: 'Não há fóruns ou tópicos no momento.',
  semTopicos: 'Não há tópicos neste fórum no momento.',
  falha: 'Ocorreu um erro ao carregar os fóruns, por favor, tente novamente.',
};
/**
 * Has to keep the same keys as `textosDoForum`, because the component picks one of the two objects
 * and reads it without knowing which it got.
 */
const textosDaSala = {
  vazio: 'Não há sala do café no momento.',
  semTopicos: 'Não há sala do café no momento',
  falha: 'Ocorreu um erro ao carregar a sala do café, por favor, tente novamente.',
};

export default function ForumComponent({isBuscarComoSalaDoCafe = false, parentBottomSheet}: Props) {
  const {carga, onItemPress} = useForumComponentState(parentBottomSheet, isBuscarComoSalaDoCafe);
  const textos = isBuscarComoSalaDoCafe ? textosDaSala : textosDoForum;
  // `void` drops the promise, so callers can't wait for the reload. They see its result through
  // `carga`.
  const recarregar = () => void carga.fetch();

  // A forum with a missing topic list is treated like one with an empty list. Its button reloads
  // all forums, not just this one, as its label says.
  const renderTopicos = (forum: Forum) =>
    forum.topicoList?.length ? (
      forum.topicoList.map(topico => (
        <LinhaTopico key={topico.id} topico={topico} onPress={() => onItemPress(forum, topico)} />
      ))
    ) : (
      <SemConteudoComponentRefresh
        texto={textos.semTopicos}
        textButton="Recarregar tudo e tentar novamente"
        onRefresh={recarregar}
      />
    );

  // After a failure the data is taken out of the load, so that a list from an earlier fetch isn't
  // handed on together with the failure.
  return (
    <View style={styles.conteudo}>
      <LoadedContent
        load={carga.hasFailed ? {...carga, data: undefined} : carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText={textos.falha}
        empty={<SemConteudoComponentRefresh texto={textos.vazio} onRefresh={recarregar} />}>
        {foruns =>
          foruns.map(forum => (
            <CustomAccordionComponent
              key={forum.id}
              titulo={forum.nmForum ?? ''}
              titleStyle={styles.titulo}
              isStatic
              expanded
              renderAccordionContent={() => <View style={styles.topicos}>{renderTopicos(forum)}</View>}
            />
          ))
        }
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({
  conteudo: {padding: 10, gap: 10},
  topicos: {paddingTop: 10},
  titulo: {
    color: Colors.jellyBean,
    fontFamily: Fonts.type.robotoBold,
    fontSize: moderateScale(Fonts.size.regular),
  },
});
