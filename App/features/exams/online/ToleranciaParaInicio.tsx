/*
 * Shows, as one caption line, the countdown of the time in which the exam must be started.
 */
import {formatTime} from '@/core/dates/formatTime';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import type {Contagem} from './relogioDaProva';
import {useRestantes} from './useRestantes';

/**
 * Stands in until there is a tolerance, so the hook gets a count at every render.
 */
const NENHUMA: Contagem = {segundos: 0, desde: 0};

export function ToleranciaParaInicio({tolerancia = NENHUMA}: {tolerancia?: Contagem}) {
  return (
    <SharedTextoCaptionComponent>
      Tolerância para início da avaliação: {formatTime(useRestantes(tolerancia))}
    </SharedTextoCaptionComponent>
  );
}
