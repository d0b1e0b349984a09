import type {CadastroAfiliado} from '@/api/main/lyceum/programasTypes';
import {mainApi} from '@/api/main/MainApi';
import {dataOf} from '@/core/http/dataOf';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {type Afiliado, FALHA_NO_CADASTRO, lerCadastro, motivoDaRecusa} from './afiliado';

const isAceito = (answer: ApiResponse<CadastroAfiliado>) => lerCadastro(dataOf(answer)) !== undefined;
/** A successful answer with neither a registration nor a reason leaves the outcome unknown. */
const isRecusado = (answer: ApiResponse<CadastroAfiliado>) =>
  Boolean(motivoDaRecusa(answer.data)) || (!answer.ok && isDecided(answer));

type FimDoCadastro = {ok: true; afiliado: Afiliado} | {ok: false; dsErro: string};

/** Undefined if the outcome is unknown. */
export async function cadastrarAfiliado(): Promise<FimDoCadastro | undefined> {
  const {createUserAfiliadoQm, loginUserAfiliadoQm} = mainApi();
  const desfecho = await sendOnce({
    key: 'cadastro de afiliado',
    send: createUserAfiliadoQm,
    async findRecords(): Promise<Afiliado[] | undefined> {
      const answer = await loginUserAfiliadoQm();
      const afiliado = lerCadastro(dataOf(answer));
      if (afiliado) return [afiliado];
      // Even an error means that the student isn't registered. Only without an answer nobody knows.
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
      : // The refusal may mean that the student is already registered.
        lerCadastro(dataOf(await loginUserAfiliadoQm()));
  return afiliado
    ? {ok: true, afiliado}
    : {ok: false, dsErro: motivoDaRecusa(answer?.data) ?? FALHA_NO_CADASTRO};
}
