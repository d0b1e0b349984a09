/*
 * Renders nothing; whenever `flPodeClicar` and `flPronto` become true together it starts the
 * checkout, and a new `startSchema` alone doesn't start it again.
 */
import {useEffect, useEffectEvent} from 'react';

import {useCheckoutCartao} from '../checkout/controle';

interface Props {
  startSchema: string;
  flPodeClicar: boolean;
}

export function IniciarCheckout({startSchema, flPodeClicar}: Props) {
  const {flPronto, iniciar} = useCheckoutCartao();
  const abrir = useEffectEvent(() => iniciar(startSchema));
  useEffect(() => {
    if (flPodeClicar && flPronto) abrir();
  }, [flPodeClicar, flPronto]);
  return null;
}
