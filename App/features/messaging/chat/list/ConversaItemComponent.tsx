/*
 * Draws one row of the conversation list: an avatar with initials, the recipient and category, and
 * at the right the date above the number of unread messages. It keeps no state, and a press goes
 * straight to the caller's `onPress`.
 */
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import type {Conversa} from '@/api/main/atendimentoTypes';
import {siglasNomeUsuario} from '@/core/profile/personNames';
import {SharedAvatarComponent} from '@/shared/avatar/SharedAvatarComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {dataDaConversa} from './conversas';

interface Props {
  conversa: Conversa;
  onPress: () => void;
}

export function ConversaItemComponent({conversa, onPress}: Props) {
  // `nLida` goes through `Number` before it is compared, so null (0) and undefined (NaN) both hide
  // the badge. The comparison also yields a boolean: a bare 0 before `&&` would be rendered as
  // text outside a `Text`, which React Native rejects. The label reads "1 não lida" but "3 não
  // lidas".
  const {nmDestinatario, nmCategoria, dtTexto, nLida} = conversa;
  return (
    <SharedContainerListagemComponent onPress={onPress} containerStyle={styles.linha}>
      <SharedAvatarComponent dsLabel={siglasNomeUsuario(nmDestinatario)} flMiniAvatar style={styles.avatar} />
      <View style={styles.nomes}>
        <SharedTextoSpanComponent numberOfLines={2}>{nmDestinatario}</SharedTextoSpanComponent>
        <SharedTextoCaptionComponent numberOfLines={2}>{nmCategoria}</SharedTextoCaptionComponent>
      </View>
      <View style={styles.fim}>
        <SharedTextoCaptionComponent>{dataDaConversa(dtTexto)}</SharedTextoCaptionComponent>
        {Number(nLida) > 0 && (
          <Text
            accessibilityLabel={`${nLida} não lida${Number(nLida) === 1 ? '' : 's'}`}
            style={styles.naoLidas}>
            {nLida}
          </Text>
        )}
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * `nomes` takes the width that the avatar and `fim` leave. With a width and line height of 20 and
 * a radius of 10, a single digit sits in a circle, and longer numbers widen it to a pill.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 10},
  avatar: {backgroundColor: Colors.cello},
  nomes: {flex: 1},
  fim: {alignItems: 'flex-end', gap: 4},
  naoLidas: {
    minWidth: 20,
    paddingHorizontal: 6,
    borderRadius: 10,
    overflow: 'hidden',
    textAlign: 'center',
    lineHeight: 20,
    fontSize: 12,
    color: Colors.white,
    backgroundColor: Colors.persianRed,
  },
});
