import {useState} from 'react';

import type {CadastroAfiliado} from '../../../api/main/lyceum/programasTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {dataOf} from '../../../core/http/dataOf';
import {envioUnico} from '../../../core/http/envioUnico';
import {isDecidido} from '../../../core/http/isDecidido';
import type {ApiResponse} from '../../../core/http/types';
import {useHoldScreen} from '../../../core/hooks/useHoldScreen';
import {useSend} from '../../../core/hooks/useSend';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

const isAceito = (answer: ApiResponse<CadastroAfiliado>) => lerCadastro(dataOf(answer)) !== undefined;
/** A good answer that says neither leaves open whether the sign-up was made. */
const isRecusado = (answer: ApiResponse<CadastroAfiliado>) =>
  Boolean(motivoDaRecusa(answer.data)) || (!answer.ok && isDecidido(answer));

/** How a sign-up ended: the student is registered, or why not. */
type FimDoCadastro = {afiliado: Afiliado} | {dsErro: string};

/** Signs the student up at the platform. The screen holds it, so that a closed sheet starts no second sign-up. */
export function useCadastroAfiliado(onFim: (fim: FimDoCadastro) => void) {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = useMainApi();
  const [dsErro, setErro] = useState<string>();

  const {send, flEnviando} = useSend(async (): Promise<FimDoCadastro | undefined> => {
    const desfecho = await envioUnico({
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
    });
    const {fim, answer} = desfecho;
    if (fim === 'incerto') return undefined;
    const afiliado =
      fim === 'enviado'
        ? (desfecho.registro ?? lerCadastro(answer && dataOf(answer)))
        : // Perhaps it was refused because he is registered, which the screen couldn't learn as it opened.
          lerCadastro(dataOf(await loginUserAfiliadoQm()));
    return afiliado ? {afiliado} : {dsErro: motivoDaRecusa(answer?.data) ?? FALHA_NO_CADASTRO};
  });
  useHoldScreen(flEnviando);

  async function cadastrar() {
    if (!flEnviando) setErro(undefined);
    const fim = await send();
    if (!fim) return;
    if ('dsErro' in fim) setErro(fim.dsErro);
    onFim(fim);
  }

  return {cadastrar, flCadastrando: flEnviando, dsErro, esquecerErro: () => setErro(undefined)};
}
