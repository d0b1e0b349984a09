/*
 * Draws the head of a topic: its title, a line with author and date, and the message as HTML if
 * there is one. A missing author leaves the name blank rather than failing.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Topico} from '@/api/main/forumTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {HtmlView} from '@/shared/html/HtmlView';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

export const ForumScreenTopo = memo(function ForumScreenTopo({topico}: {topico: Topico}) {
  // `dsMensagem` is turned into a boolean before `&&` because an empty string would itself become
  // a child of the `View`, and React Native accepts strings inside `Text` alone.
  const {dsTema, dsMensagem, cdUsuario, dhInsert} = topico;
  return (
    <View style={styles.topo}>
      <SharedTextoH6Component accessibilityRole="header">{dsTema}</SharedTextoH6Component>
      <SharedTextoSpanComponent>
        Postado por
        <SharedTextoSpanComponent
          style={styles.autor}>{` ${cdUsuario?.nmUsuario ?? ''} `}</SharedTextoSpanComponent>
        {` - ${dateUtil().ddmmyyhhmm(dhInsert)}`}
      </SharedTextoSpanComponent>
      {Boolean(dsMensagem) && (
        <HtmlView html={dsMensagem} baseFontStyle={styles.texto} allowFontScaling={false} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({topo: {gap: 6}, autor: {fontWeight: 'bold'}, texto: {fontSize: 14}});
