/*
 * Shows the audio player with a file on the local server, with an address that leads nowhere and
 * without any data, so its behaviour without sound can be compared with the normal case.
 */
import {SharedAudioPlayerComponent} from '@/shared/audio/SharedAudioPlayerComponent';
import {arquivoLocal} from '../arquivoLocal';
import {Exemplo} from '../Exemplo';
import {Pagina} from '../Pagina';

export default function AudioPage() {
  return (
    <Pagina>
      <Exemplo titulo="Áudio do mediador">
        <SharedAudioPlayerComponent dadosAudio={{url: arquivoLocal('galeria/mensagem.mp3')}} />
      </Exemplo>
      <Exemplo titulo="Endereço que não existe">
        <SharedAudioPlayerComponent dadosAudio={{url: arquivoLocal('galeria/inexistente.mp3')}} />
      </Exemplo>
      <Exemplo titulo="Sem endereço">
        <SharedAudioPlayerComponent />
      </Exemplo>
    </Pagina>
  );
}
