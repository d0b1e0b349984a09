import {useRef, useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {dataOf} from '../../../core/http/dataOf';
import {useSend} from '../../../core/hooks/useSend';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

type Resultado = {afiliado: Afiliado} | {dsErro: string};

/** Signs the student up at the platform. The screen holds it, so that a closed sheet starts no second sign-up. */
export function useCadastroAfiliado(onConcluido: (afiliado: Afiliado) => void) {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = useMainApi();
  const [dsErro, setErro] = useState<string>();
  // A sign-up may have been made though its answer got lost: none goes out again before the platform has told.
  const flIncerto = useRef(false);

  async function procurar() {
    const answer = await loginUserAfiliadoQm();
    flIncerto.current = answer.status === undefined;
    return lerCadastro(dataOf(answer));
  }

  const {send, flEnviando} = useSend(async (): Promise<Resultado> => {
    const anterior = flIncerto.current ? await procurar() : undefined;
    if (anterior) return {afiliado: anterior};
    if (flIncerto.current) return {dsErro: FALHA_NO_CADASTRO};

    const answer = await createUserAfiliadoQm();
    const flPerdida = !answer.ok && (answer.status ?? 500) >= 500;
    const afiliado = flPerdida ? await procurar() : lerCadastro(dataOf(answer));
    return afiliado ? {afiliado} : {dsErro: motivoDaRecusa(answer.data) ?? FALHA_NO_CADASTRO};
  });

  async function cadastrar() {
    if (!flEnviando) setErro(undefined);
    const resultado = await send();
    if (!resultado) return;
    if ('afiliado' in resultado) onConcluido(resultado.afiliado);
    else setErro(resultado.dsErro);
  }

  return {cadastrar, flCadastrando: flEnviando, dsErro, esquecerErro: () => setErro(undefined)};
}
