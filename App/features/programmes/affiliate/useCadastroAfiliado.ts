import {useState} from 'react';

import type {CadastroAfiliado} from '../../../api/main/lyceum/programasTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {isDecidido} from '../../../core/http/isDecidido';
import type {ApiResponse} from '../../../core/http/types';
import {useSend} from '../../../core/hooks/useSend';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

const isAceito = (answer: ApiResponse<CadastroAfiliado>) => lerCadastro(dataOf(answer)) !== undefined;
/** A good answer that says neither leaves open whether the sign-up was made. */
const isRecusado = (answer: ApiResponse<CadastroAfiliado>) =>
  Boolean(motivoDaRecusa(answer.data)) || (!answer.ok && isDecidido(answer));

/** Signs the student up at the platform. The screen holds it, so that a closed sheet starts no second sign-up. */
export function useCadastroAfiliado(onConcluido: (afiliado: Afiliado) => void) {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = useMainApi();
  const [dsErro, setErro] = useState<string>();

  const {send, flEnviando} = useSend(() =>
    envioUnico({
      chave: 'cadastro de afiliado',
      enviar: createUserAfiliadoQm,
      async procurar(): Promise<Afiliado[] | undefined> {
        const answer = await loginUserAfiliadoQm();
        const afiliado = lerCadastro(dataOf(answer));
        if (afiliado) return [afiliado];
        // For whoever isn't registered the platform fails, and that is its answer.
        return answer.status === undefined ? undefined : [];
      },
      codigo: () => 'afiliado',
      antes: [],
      isAceito,
      isRecusado,
    }),
  );

  async function cadastrar() {
    if (!flEnviando) setErro(undefined);
    const resultado = await send();
    if (!resultado || resultado.fim === 'incerto') return;
    const afiliado =
      resultado.fim === 'enviado' && (resultado.registro ?? lerCadastro(dataOf(resultado.answer!)));
    if (afiliado) onConcluido(afiliado);
    else setErro(motivoDaRecusa(resultado.answer?.data) ?? FALHA_NO_CADASTRO);
  }

  return {cadastrar, flCadastrando: flEnviando, dsErro, esquecerErro: () => setErro(undefined)};
}
