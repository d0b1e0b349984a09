import {useState} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {unexpected} from '../../../core/http/bodies';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {isDecidido} from '../../../core/http/isDecidido';
import {useSend} from '../../../core/hooks/useSend';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

/** Signs the student up at the platform. The screen holds it, so that a closed sheet starts no second sign-up. */
export function useCadastroAfiliado(onConcluido: (afiliado: Afiliado) => void) {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = useMainApi();
  const [umaVez] = useState(envioUnico);
  const [dsErro, setErro] = useState<string>();

  const {send, flEnviando} = useSend(async () => {
    let afiliado: Afiliado | undefined;
    let recusa: string | undefined;
    await umaVez({
      chave: 'cadastro',
      async enviar() {
        const answer = await createUserAfiliadoQm();
        afiliado = lerCadastro(dataOf(answer));
        recusa = motivoDaRecusa(answer.data);
        // A good answer that says neither leaves open whether the sign-up was made.
        return answer.ok && !afiliado && !recusa ? unexpected(answer) : answer;
      },
      async procurar() {
        const answer = await loginUserAfiliadoQm();
        afiliado = lerCadastro(dataOf(answer));
        return isDecidido(answer) ? afiliado !== undefined : undefined;
      },
      isAceito: () => afiliado !== undefined,
    });
    return {afiliado, recusa};
  });

  async function cadastrar() {
    if (!flEnviando) setErro(undefined);
    const resultado = await send();
    if (!resultado) return;
    if (resultado.afiliado) onConcluido(resultado.afiliado);
    else setErro(resultado.recusa ?? FALHA_NO_CADASTRO);
  }

  return {cadastrar, flCadastrando: flEnviando, dsErro, esquecerErro: () => setErro(undefined)};
}
