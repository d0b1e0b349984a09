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

/** Files a ticket once, and gives its protocol number. */
export function useRegistroDeAtendimento() {
  const {salvaSae, listaSaeAluno} = useAvaApi();
  const enviarUmaVez = useEnvioComLista(listaSaeAluno);

  return {
    async registrar(nova: NovaSolicitacaoSae): Promise<Registro> {
      const desfecho = await enviarUmaVez({
        ...envioDe(nova),
        enviar: () => salvaSae(nova),
        // Only its number tells that it was filed.
        isAceito: answer => Boolean(dataOf(answer)?.solicitacao),
      });
      if (desfecho.fim !== 'enviado') return desfecho;
      const protocolo = desfecho.registro ?? (desfecho.answer && dataOf(desfecho.answer)?.solicitacao);
      return protocolo ? {fim: 'enviado', protocolo} : {fim: 'falhou'};
    },
    /** The number of a ticket that went out before, where it has arrived after all. */
    acharRegistrado: (nova: NovaSolicitacaoSae) => acharChegado(envioDe(nova), listaSaeAluno),
  };
}
