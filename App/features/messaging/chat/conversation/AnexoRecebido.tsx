/*
 * Shows the file that came with a message, as a player for a sound or a download button for
 * anything else. Early returns pick one view in a fixed order: file type first, then expiry,
 * address and the state of loading. The component keeps no state of its own. The download props
 * travel together in a rest object, of which the sound branch uses just the colour.
 */
import {StyleSheet} from 'react-native';
import {Text} from 'react-native-paper';

import {AlertText} from '@/shared/alerts/AlertText';
import {SharedAudioPlayerComponent} from '@/shared/audio/SharedAudioPlayerComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {type AnexoDaMensagem, isAudio} from './anexosDaConversa';

interface Props {
  arquivo: AnexoDaMensagem;
  flAudioExpirado: boolean;
  /**
   * True once an attempt to load the address has ended, even without success; with no `url` it
   * therefore stands for a failure, not for waiting.
   */
  flAudioBuscado: boolean;
  /** Undefined until a sound's address has been loaded, and for all other files. */
  url?: string;
  flBaixando: boolean;
  onBaixar: () => void;
  color: string;
}

export function AnexoRecebido({arquivo, flAudioExpirado, flAudioBuscado, url, ...download}: Props) {
  if (!isAudio(arquivo)) return <BotaoDownload nome={arquivo.nmOriginalArquivo} {...download} />;
  // Checked before `url`, so that an expired sound shows this warning even if an address from an
  // earlier load is still held.
  if (flAudioExpirado)
    return (
      <AlertText
        tipo="warning"
        texto="Devido a conclusão do módulo, o tempo de disponibilização do aúdio expirou"
      />
    );
  if (url) return <SharedAudioPlayerComponent dadosAudio={{url}} />;
  // The spinner shows while no attempt has ended yet; after a failed one, control falls through to
  // the warning below.
  if (!flAudioBuscado) return <SharedActivityIndicatorComponent color={download.color} />;
  return <AlertText tipo="warning" texto="Não foi possível carregar o aúdio, por favor, tente novamente." />;
}

interface DownloadProps extends Pick<Props, 'flBaixando' | 'onBaixar' | 'color'> {
  nome: string;
}

const BotaoDownload = ({nome, flBaixando, onBaixar, color}: DownloadProps) => (
  <TouchableDebounce
    accessibilityLabel={`Baixar ${nome}`}
    disabled={flBaixando}
    onPress={onBaixar}
    style={[styles.download, {borderColor: color}]}>
    {flBaixando ? (
      <SharedActivityIndicatorComponent color={color} />
    ) : (
      <SharedIconComponent type="MaterialCommunityIcons" name="cloud-download" color={color} />
    )}
    <Text style={[styles.nome, {color}]}>{nome}</Text>
  </TouchableDebounce>
);

const styles = StyleSheet.create({
  download: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
  },
  nome: {flex: 1, minWidth: 0},
});
