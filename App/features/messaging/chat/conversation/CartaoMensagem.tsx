/*
 * Draws one message of the conversation: an optional day label, the HTML text, an optional
 * attachment and the time. Whether the message is the student's own decides colours, font size and
 * how the HTML is interpreted. The attachment is derived from the message by `anexoDe`, and its
 * sound address is looked up in the shared `audios` map by message id, while its download state is
 * looked up by attachment id.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import type {MensagemConversa} from '@/api/main/atendimentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import type {IdItem} from '@/shared/files/FileManager';
import {HtmlView} from '@/shared/html/HtmlView';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {useTemaService} from '@/theme/useTemaService';
import {AnexoRecebido} from './AnexoRecebido';
import {type AnexoDaMensagem, anexoDe} from './anexosDaConversa';
import type {Audios} from './useAudios';

interface Props {
  mensagem: MensagemConversa;
  /**
   * Set on the first message of a day and absent on the others, which then show no label.
   */
  dsDia?: string;
  flPropria: boolean;
  /**
   * `useAudios` builds a new map whenever a load ends, so at that moment the memo doesn't hold
   * back the cards that receive it.
   */
  audios: Audios;
  /**
   * Searched with `includes`, which doesn't convert types: an id must be the same value as the
   * attachment's `idCentralAnexo` for the spinner to show.
   */
  idsBaixando: readonly IdItem[];
  onBaixar: (arquivo: AnexoDaMensagem) => void;
}

/** Memoized, because the list renders whenever the text field below grows by a line. */
export const CartaoMensagem = memo(function CartaoMensagem({
  mensagem,
  dsDia,
  flPropria,
  audios,
  idsBaixando,
  onBaixar,
}: Props) {
  const {colors} = useTemaService();
  const arquivo = anexoDe(mensagem);
  // Own messages stand on a dark fill of fixed colour and need white in both appearances; the
  // others stand on the theme's surface and take the theme's caption colour.
  const color = flPropria ? Colors.white : colors.caption;
  const texto = {color, ...Fonts.size.set(flPropria ? Fonts.size.regular : Fonts.size.small)};
  return (
    <>
      {dsDia && <Text style={styles.dia}>{dsDia}</Text>}
      <View style={[styles.cartao, flPropria ? styles.propria : {backgroundColor: colors.surface}]}>
        <HtmlView html={mensagem.text} baseFontStyle={texto} typedBy={flPropria ? 'aluno' : 'universidade'} />
        {arquivo && (
          <AnexoRecebido
            arquivo={arquivo}
            flAudioExpirado={mensagem.flAudioExpirado === true}
            flAudioBuscado={audios.has(mensagem.id)}
            url={audios.get(mensagem.id)}
            flBaixando={idsBaixando.includes(arquivo.idCentralAnexo)}
            onBaixar={() => onBaixar(arquivo)}
            color={color}
          />
        )}
        <Text style={[styles.hora, {color}]}>{dateUtil().hhmm(mensagem.date)}</Text>
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  dia: {
    alignSelf: 'center',
    marginVertical: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    color: Colors.white,
    backgroundColor: Colors.charcoal,
  },
  cartao: {marginBottom: 10, padding: 10, gap: 8, borderRadius: 5, borderWidth: 1, borderColor: Colors.iron},
  propria: {backgroundColor: Colors.cello, borderColor: Colors.cello},
  hora: {alignSelf: 'flex-end', fontSize: 12},
});
