import {useState} from 'react';

import type {CadastroAfiliado} from '@/api/main/lyceum/programasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {dataOf} from '@/core/http/dataOf';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

const isAceito = (answer: ApiResponse<CadastroAfiliado>) => lerCadastro(dataOf(answer)) !== undefined;
/**
 * Whether Quenmira, the partner that runs the referral programme, has clearly refused the sign-up. If a successful
 * answer contains neither a registration nor a reason for a refusal, the outcome is unknown.
 */
const isRecusado = (answer: ApiResponse<CadastroAfiliado>) =>
  Boolean(motivoDaRecusa(answer.data)) || (!answer.ok && isDecided(answer));

/** The result of a sign-up: the student's registration, or the reason why there is none. */
type FimDoCadastro = {afiliado: Afiliado} | {dsErro: string};

/**
 * Signs the student up with Quenmira, the partner that runs the referral programme. Call this hook in the programme's
 * screen and not in the sheet with the sign-up form. Otherwise a student who closes and reopens the sheet could start
 * a second sign-up.
 */
export function useCadastroAfiliado(onFim: (fim: FimDoCadastro) => void) {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = mainApi();
  const [dsErro, setErro] = useState<string>();

  const {send, flEnviando} = useSend(async (): Promise<FimDoCadastro | undefined> => {
    const desfecho = await sendOnce({
      key: 'cadastro de afiliado',
      send: createUserAfiliadoQm,
      async findRecords(): Promise<Afiliado[] | undefined> {
        const answer = await loginUserAfiliadoQm();
        const afiliado = lerCadastro(dataOf(answer));
        if (afiliado) return [afiliado];
        // For a student who isn't registered, Quenmira answers with an error. So any answer without a registration
        // means that the student isn't registered. Only if there is no answer at all, this remains unknown.
        return answer.status === undefined ? undefined : [];
      },
      idOf: () => 'afiliado',
      recordsBefore: [],
      isAccepted: isAceito,
      isRefused: isRecusado,
    });
    const {end, answer} = desfecho;
    if (end === 'incerto') return undefined;
    const afiliado =
      end === 'enviado'
        ? (desfecho.record ?? lerCadastro(answer && dataOf(answer)))
        : // The platform may have refused because the student is already registered, so asks it once more.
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
