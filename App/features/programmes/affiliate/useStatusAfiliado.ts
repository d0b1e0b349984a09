/*
 * Loads which of the two programme buttons are on offer and, only if at least one is, the
 * student's registration.
 */
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {lerCadastro, lerOfertas} from './afiliado';

export function useStatusAfiliado() {
  const {checkConfAfiliadoQm, loginUserAfiliadoQm} = mainApi();
  const {data, flFetching} = useLoad(async () => {
    const ofertas = lerOfertas(dataOf(await checkConfAfiliadoQm()));
    const flOferece = ofertas.flLink || ofertas.flPlataforma;
    const afiliado = flOferece ? lerCadastro(dataOf(await loginUserAfiliadoQm())) : undefined;
    return {ok: true, data: {...ofertas, afiliado}};
  });
  // Until data arrives both buttons count as not offered; loaded values then replace these
  // defaults.
  return {flLink: false, flPlataforma: false, ...data, flFetching};
}
