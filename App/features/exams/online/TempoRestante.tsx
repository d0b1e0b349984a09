import {formatTime} from '../../../core/dates/formatTime';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH4Component} from '../../../shared/texts/SharedTextoH4Component';
import {Colors} from '../../../theme/Colors';
import {corDoTempo} from './corDoTempo';
import {isSimulado, type Leitura} from './relogioDaProva';
import {useRestantes} from './useRestantes';

interface Props {
  leitura: Leitura;
  flSemResposta: boolean;
}

/** The time left of an exam. It alone is drawn again with each second. */
export function TempoRestante({leitura: {info, contagem}, flSemResposta}: Props) {
  const segundos = useRestantes(contagem);
  const tempo = isSimulado(info) && !info.flIniciado ? '--:--' : formatTime(segundos);
  return (
    <>
      <SharedTextoH4Component accessibilityRole="header" cor={corDoTempo(segundos)}>
        Tempo restante: {tempo}
      </SharedTextoH4Component>
      {/* In the same place, so that no option moves under the finger. */}
      <SharedTextoCaptionComponent
        accessibilityLiveRegion="polite"
        cor={flSemResposta ? Colors.redRibbon : undefined}>
        {flSemResposta
          ? 'Tentando reconectar ao servidor...'
          : `Tempo Mínimo de Avaliação: ${info.nrTempoPermanencia ?? 0} min.`}
      </SharedTextoCaptionComponent>
    </>
  );
}
