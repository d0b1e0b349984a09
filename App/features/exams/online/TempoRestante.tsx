import {formatTime} from '@/core/dates/formatTime';
import {joinPresent} from '@/core/texts/joinPresent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {Colors} from '@/theme/Colors';
import {alertaDoTempo} from './alertaDoTempo';
import {isSimulado, type Leitura} from './relogioDaProva';
import {useRestantes} from './useRestantes';

interface Props {
  leitura: Leitura;
  flSemResposta: boolean;
}

/** A component of its own, so that not the whole screen renders again every second. */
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
      {/* An additional line would move the answer options under the student's finger. */}
      <SharedTextoCaptionComponent
        accessibilityLiveRegion="polite"
        // Always set: if it were removed, Android's screen reader would go on reading the old label.
        accessibilityLabel={joinPresent(' ', flParado ? undefined : dsAlerta, dsSituacao)}
        cor={flSemResposta ? Colors.redRibbon : undefined}>
        {dsSituacao}
      </SharedTextoCaptionComponent>
    </>
  );
}
