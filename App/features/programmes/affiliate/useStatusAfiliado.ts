import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {dataOf} from '@/core/http/dataOf';
import {lerCadastro, lerOfertas} from './afiliado';

/**
 * Loads what Quenmira, the partner that runs the university's referral programme, offers to the student, and whether
 * the student is registered there. The second request is sent only if Quenmira offers something.
 */
export function useStatusAfiliado() {
  const {checkConfAfiliadoQm, loginUserAfiliadoQm} = mainApi();
  const {data, flFetching} = useLoad(async () => {
    const ofertas = lerOfertas(dataOf(await checkConfAfiliadoQm()));
    const flOferece = ofertas.flLink || ofertas.flPlataforma;
    const afiliado = flOferece ? lerCadastro(dataOf(await loginUserAfiliadoQm())) : undefined;
    return {ok: true, data: {...ofertas, afiliado}};
  });
  return {flLink: false, flPlataforma: false, ...data, flFetching};
}
