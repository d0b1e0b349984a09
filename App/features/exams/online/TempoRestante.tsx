import {formatTime} from '../../../core/dates/formatTime';
import {juntar} from '../../../core/texts/juntar';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH4Component} from '../../../shared/texts/SharedTextoH4Component';
import {Colors} from '../../../theme/Colors';
import {alertaDoTempo} from './alertaDoTempo';
import {isSimulado, type Leitura} from './relogioDaProva';
import {useRestantes} from './useRestantes';

interface Props {
  leitura: Leitura;
  flSemResposta: boolean;
}

/** The time left of an exam. It alone is drawn again with each second. */
export function TempoRestante({leitura: {info, contagem}, flSemResposta}: Props) {
  const segundos = useRestantes(contagem);
  const {cor, dsAlerta} = alertaDoTempo(segundos);
  const flParado = isSimulado(info) && !info.flIniciado;
  const dsSituacao = flSemResposta
    ? 'Tentando reconectar ao servidor...'
    : `Tempo Mínimo de Avaliação: ${info.nrTempoPermanencia ?? 0} min.`;
  return (
    <>
      <SharedTextoH4Component accessibilityRole="header" cor={cor}>
        Tempo restante: {flParado ? '--:--' : formatTime(segundos)}
      </SharedTextoH4Component>
      {/* In the same place, so that no option moves under the finger. */}
      <SharedTextoCaptionComponent
        accessibilityLiveRegion="polite"
        // Always there: Android would go on reading one that is taken away.
        accessibilityLabel={juntar(' ', flParado ? undefined : dsAlerta, dsSituacao)}
        cor={flSemResposta ? Colors.redRibbon : undefined}>
        {dsSituacao}
      </SharedTextoCaptionComponent>
    </>
  );
}
