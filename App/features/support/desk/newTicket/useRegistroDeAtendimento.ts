import {useAvaApi} from '../../../../api/ava/AvaApi';
import type {ListaSolicitacoesSae, NovaSolicitacaoSae} from '../../../../api/ava/saeTypes';
import type {Codigo} from '../../../../api/types';
import {useEnvioComLista} from '../../../../core/hooks/useEnvioComLista';
import {acharChegado} from '../../../../core/http/acharChegado';
import {dataOf} from '../../../../core/http/dataOf';
import type {Desfecho} from '../../../../core/http/envioUnico';
import {registros} from '../../../../core/http/registros';

type Registro = {fim: 'enviado'; protocolo: Codigo} | Exclude<Desfecho, {fim: 'enviado'}>;

const envioDe = (nova: NovaSolicitacaoSae) => ({
  chave: `atendimento ${JSON.stringify(nova)}`,
  parecidos: (lista: ListaSolicitacoesSae | undefined) =>
    registros(lista?.listaSolicitacao)
      .filter(({descricao}) => descricao === nova.assunto)
      .map(({idSolicitacao}) => idSolicitacao),
});

/** Sends a new ticket, makes sure that it doesn't arrive twice, and gives its protocol number. */
export function useRegistroDeAtendimento() {
  const {salvaSae, listaSaeAluno} = useAvaApi();
  const enviarUmaVez = useEnvioComLista(listaSaeAluno);

  return {
    async registrar(nova: NovaSolicitacaoSae): Promise<Registro> {
      const desfecho = await enviarUmaVez({
        ...envioDe(nova),
        enviar: () => salvaSae(nova),
        // The ticket was saved only if the answer contains its number.
        isAceito: answer => Boolean(dataOf(answer)?.solicitacao),
      });
      if (desfecho.fim !== 'enviado') return desfecho;
      const protocolo = desfecho.registro ?? (desfecho.answer && dataOf(desfecho.answer)?.solicitacao);
      return protocolo ? {fim: 'enviado', protocolo} : {fim: 'falhou'};
    },
    /** Looks for a ticket that was sent earlier without an answer. Gives its protocol number if the server has it. */
    acharRegistrado: (nova: NovaSolicitacaoSae) => acharChegado(envioDe(nova), listaSaeAluno),
  };
}
