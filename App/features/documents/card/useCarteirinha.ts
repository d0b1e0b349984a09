/*
 * Loads the card's front and back as data URIs, in that order. Unless both images came, `lados`
 * stays undefined, as if there were no card.
 */
import {useRef} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';

/**
 * Gives a list, so that a missing or empty image simply vanishes when spread.
 */
const imagem = (base64: unknown) =>
  typeof base64 === 'string' && base64 ? [`data:image/jpg;base64,${base64}`] : [];

export function useCarteirinha(cdUsuario: string | undefined) {
  const {getCarteirinha} = mainApi();
  // Without a user code the first load succeeds without a request. `recarregar` sets the flag, so
  // a retry by hand does ask the server.
  const flBuscar = useRef(Boolean(cdUsuario));
  const {data, flFetching, fetch} = useLoad(async () => {
    if (!flBuscar.current) return {ok: true};
    const answer = await getCarteirinha();
    if (!answer.ok) return answer;
    const lados = [...imagem(answer.data?.imagemFrente), ...imagem(answer.data?.imagemVerso)];
    return {ok: true, data: lados.length === 2 ? lados : undefined};
  });
  const recarregar = () => {
    flBuscar.current = true;
    void fetch();
  };
  return {lados: data, flFetching, recarregar};
}
