/*
 * Shows a subtopic that has texts, videos or games, followed by its questions, inside one
 * accordion. Each item of trilhaTextoVideoList becomes a TextoVideo, which adds a Jogo if the item
 * has a game link. Jogo takes the approval and the action for opening the game from the context of
 * the track, so neither has to be handed down through the props.
 */
import {StyleSheet, View} from 'react-native';

import type {TrilhaTextoVideo} from '@/api/main/trilhaProficienciaTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {AlertText} from '@/shared/alerts/AlertText';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {PARABENS} from '../textosDaTrilha';
import {TrilhaProficienciaAccordionComponent} from '../TrilhaProficienciaAccordionComponent';
import {useTrilhaProficiencia} from '../TrilhaProficienciaContext';
import type {ConteudoProps} from './ConteudoProps';
import {TrilhaProficienciaConteudoQuestaoComponent} from './TrilhaProficienciaConteudoQuestaoComponent';
import {VideoDaTrilha} from './VideoDaTrilha';

export function TrilhaProficienciaConteudoTextoVideoComponent(props: ConteudoProps) {
  const {nmSubTopico, trilhaTextoVideoList} = props.subTopico.idTrilhaSubTopico;
  const itens = recordsOf(trilhaTextoVideoList);
  // One item with a game is enough to ask for an expanded accordion: with the links null and "x",
  // some() gives true. The position serves as the key because TextoVideo keeps no state that could
  // end up with another item.
  return (
    <TrilhaProficienciaAccordionComponent
      dsTitulo={nmSubTopico}
      flExpanded={itens.some(({linkGame}) => Boolean(linkGame))}>
      <View style={styles.conteudo}>
        {itens.map((item, posicao) => (
          <TextoVideo key={posicao} {...item} />
        ))}
        <TrilhaProficienciaConteudoQuestaoComponent {...props} />
      </View>
    </TrilhaProficienciaAccordionComponent>
  );
}

function TextoVideo({nmTitulo, dsTexto, linkVideo, linkGame}: TrilhaTextoVideo) {
  // Boolean() matters here: an empty title or link used directly with && would put a bare string
  // into the View, and React Native accepts strings only inside a Text. The fallback for linkGame
  // is there for the type, as the check before it does not narrow the value.
  return (
    <View style={styles.item}>
      {Boolean(nmTitulo) && (
        <SharedTextoH6Component accessibilityRole="header">{nmTitulo}</SharedTextoH6Component>
      )}
      <HtmlView html={dsTexto} />
      <VideoDaTrilha idVideo={linkVideo} />
      {Boolean(linkGame) && <Jogo nmTitulo={nmTitulo} linkGame={linkGame ?? ''} />}
    </View>
  );
}

function Jogo({nmTitulo, linkGame}: {nmTitulo?: string | null; linkGame: string}) {
  const {isAlunoAprovado, onAbrirJogoPress} = useTrilhaProficiencia();
  // An approved student gets the congratulations in place of the button, so the game cannot be
  // started from here any more.
  if (isAlunoAprovado) return <AlertText tipo="success" texto={PARABENS} />;
  return (
    <SharedButtonComponent onPress={() => onAbrirJogoPress(linkGame)}>
      {String(nmTitulo || 'Comece já').toUpperCase()}
    </SharedButtonComponent>
  );
}

const styles = StyleSheet.create({conteudo: {gap: 20, paddingVertical: 10}, item: {gap: 10}});
