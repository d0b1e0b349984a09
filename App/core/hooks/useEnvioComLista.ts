import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useLayoutEffect, useRef, useState} from 'react';

import {type EnvioComLista, envioComLista} from '../http/envioComLista';
import type {Desfecho} from '../http/envioUnico';
import {NEWS_MS} from '../http/lookTwice';
import type {ApiResponse} from '../http/types';
import {foreground} from '../platform/phone/foreground';
import {useWait} from './useWait';

/**
 * `envioComLista` for a screen: sends what must not arrive twice when the server may already hold similar records.
 * `ler` requests the list of those records. The hook calls it in the background when the screen opens, when the
 * student returns to the app and after each success, so that the list is at hand when the student presses "send".
 * With `flLer` false nothing will be sent, so the list isn't requested.
 */
export function useEnvioComLista<Lista>(ler: () => Promise<ApiResponse<Lista>>, flLer = true) {
  const latest = useRef(ler);
  useLayoutEffect(() => {
    latest.current = ler;
  });
  const [lista] = useState(envioComLista<Lista>);
  const reler = useCallback(() => lista.reler(() => latest.current()), [lista]);
  const wait = useWait();

  useFocusEffect(
    useCallback(() => {
      if (!flLer) return undefined;
      reler();
      return foreground.onReturn(reler);
    }, [flLer, reler]),
  );

  return useCallback(
    async <T, Registro>(envio: EnvioComLista<T, Registro, Lista>): Promise<Desfecho<T, Registro>> => {
      const desfecho = await lista.enviar(() => latest.current(), envio);
      if (flLer && desfecho.fim === 'enviado') wait(NEWS_MS, reler);
      return desfecho;
    },
    [flLer, lista, reler, wait],
  );
}
