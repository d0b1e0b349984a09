/*
 * Lists the messages of a conversation from the bottom up to older ones, as cards with day labels.
 * The messages are turned into rows by `linhasDaConversa`, and each row becomes a memoized
 * `CartaoMensagem`. Two things move the list: its own rule for staying at the end, and an effect
 * that scrolls there after a message of the student's own.
 */
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {useEffect, useMemo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import type {Texto} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import type {IdItem} from '@/shared/files/FileManager';
import {ListCell} from '@/shared/lists/ListCell';
import {readableWidth} from '@/shared/screens/readableWidth';
import type {AnexoDaMensagem} from './anexosDaConversa';
import {CartaoMensagem} from './CartaoMensagem';
import {type LinhaConversa, linhasDaConversa} from './conversa';
import type {Audios} from './useAudios';

interface Props {
  mensagens: readonly MensagemConversa[];
  cdUsuario?: Texto;
  audios: Audios;
  idsBaixando: readonly IdItem[];
  onBaixar: (arquivo: AnexoDaMensagem) => void;
}

/**
 * Kept outside the component, so the list receives the same object on every render.
 */
const NO_FIM = {startRenderingFromBottom: true, autoscrollToBottomThreshold: 1};
// A sound would stop if its message were removed as soon as the student scrolls past it.
const ALCANCE = 800;

export function MensagensDaConversa({mensagens, cdUsuario, audios, idsBaixando, onBaixar}: Props) {
  // Grouping needs a formatted date for each message, so the rows are rebuilt only when the array
  // changes, not when a download or a sound address does.
  const linhas = useMemo(() => linhasDaConversa(mensagens), [mensagens]);
  const lista = useRef<FlashListRef<LinhaConversa>>(null);
  // The list itself scrolls to other people's messages, unless the student is reading further up.
  const flPropria = isSameId(mensagens.at(-1)?.cdUser, cdUsuario);
  // Depends on the number of messages, not on the array: a reload that brings nothing new creates
  // another array but leaves the reading position alone. Going from 5 to 6 messages scrolls if the
  // sixth is the student's.
  useEffect(() => {
    if (flPropria) lista.current?.scrollToEnd({animated: true});
  }, [mensagens.length, flPropria]);
  return (
    <View style={styles.area}>
      <FlashList
        CellRendererComponent={ListCell}
        ref={lista}
        data={linhas}
        keyExtractor={({mensagem}) => String(mensagem.id)}
        renderItem={({item: {mensagem, dsDia}}) => (
          <View style={readableWidth}>
            <CartaoMensagem
              mensagem={mensagem}
              dsDia={dsDia}
              flPropria={isSameId(mensagem.cdUser, cdUsuario)}
              audios={audios}
              idsBaixando={idsBaixando}
              onBaixar={onBaixar}
            />
          </View>
        )}
        maintainVisibleContentPosition={NO_FIM}
        drawDistance={ALCANCE}
        contentContainerStyle={styles.lista}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

const styles = StyleSheet.create({area: {flex: 1}, lista: {padding: 10}});
