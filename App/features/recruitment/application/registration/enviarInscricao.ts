import type {CandidatoCaptacao, InscricaoCaptacao} from '../../../../api/gateway/candidatoTypes';
import {envioUnico} from '../../../../core/http/envioUnico';
import {isDecidido} from '../../../../core/http/isDecidido';
import {isPage} from '../../../../core/http/sendRequest';
import type {ApiResponse} from '../../../../core/http/types';
import {keptForStudent} from '../../../../core/session/keptForStudent';
import {isTexto} from '../../../../core/texts/values';
import {md5} from '../../../../core/texts/md5';

const UM_DIA = 24 * 60 * 60 * 1000;
const tentativas = keptForStudent<{tokens: string[]}>('inscricoesTentadas', UM_DIA);

function motivoDe(resposta: ApiResponse | undefined): string | undefined {
  const {dsErro} = (resposta?.data ?? {}) as CandidatoCaptacao;
  return isTexto(dsErro) ? dsErro : undefined;
}

interface Pedido {
  /** Whose application it is, and for what: nobody is signed in. */
  cpf: string;
  oferta: string;
  cdToken: string;
  enviar: () => Promise<ApiResponse<CandidatoCaptacao>>;
  listar: () => Promise<ApiResponse<InscricaoCaptacao[]>>;
}

/**
 * Sends an application once. The phone keeps the tracking tokens under which it went out until it is known to have
 * arrived: whoever begins again has another one, and the list of applications names them.
 *
 * Gives the candidate, or the reason of a refusal; nothing while nobody can tell, which the candidate has read.
 */
export async function enviarInscricao({
  cpf,
  oferta,
  cdToken,
  enviar,
  listar,
}: Pedido): Promise<{candidato: CandidatoCaptacao} | {motivo?: string} | undefined> {
  const chave = md5(`inscricao ${cpf} ${oferta}`);
  const guardadas = await tentativas();
  const tokens = [...(guardadas.read(chave)?.tokens ?? []), cdToken];
  await guardadas.keep(chave, {tokens});

  const desfecho = await envioUnico<CandidatoCaptacao, InscricaoCaptacao>({
    chave,
    enviar,
    // A refusal may come with status 200 too: then it has a reason and no candidate.
    isAceito: ({ok, data}) => ok && Boolean(data?.cdCandidato),
    isRecusado: resposta => motivoDe(resposta) !== undefined || (!resposta.ok && isDecidido(resposta)),
    antes: [],
    codigo: inscricao => inscricao.cdToken,
    procurar: async () => {
      const {ok, status, data} = await listar();
      if (status === 404 && !isPage(data)) return [];
      return ok ? data?.filter(inscricao => tokens.includes(String(inscricao.cdToken))) : undefined;
    },
  });
  if (desfecho.fim === 'incerto') return undefined;
  if (desfecho.fim === 'falhou') return {motivo: motivoDe(desfecho.answer)};
  await guardadas.forget(chave);
  return {candidato: desfecho.answer?.data ?? desfecho.registro ?? {}};
}
