import type {AgendamentoAvaliacaoDigital, ServicoProvaSubstitutiva} from '@/api/main/agendamentoTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {dataOf} from '@/core/http/dataOf';
import {ifLoaded, ifLoadedOrNone} from '@/core/http/ifLoaded';
import {lookTwice} from '@/core/http/lookTwice';
import {sendOnce} from '@/core/http/sendOnce';
import {dialog} from '@/core/platform/dialog';
import {keptForStudent} from '@/core/session/keptForStudent';

const FALHA = 'Falha na criação do serviço para Prova substitutiva.';
const SEM_COBRANCAS =
  'A prova não foi agendada, pois não foi possível consultar suas cobranças em aberto. Tente novamente.';
/** The `tipoCobranca` of paid services. */
const SERVICO = 2;
const UM_MES = 30 * 24 * 60 * 60 * 1000;

/** A charge doesn't name its exam, so the one that isn't in here yet must belong to the new order. */
const cobrancasAnotadas = keptForStudent('cobrancasDeProvasSubstitutivas', UM_MES);

/** Gives undefined unless it is certain that the service was ordered. */
export function usePedidoDoServico({idQuestionario, cdAluno}: AgendamentoAvaliacaoDigital) {
  const api = mainApi();
  const avisar = useWhenOnTop((titulo: string, mensagem?: string) => dialog.alert(titulo, mensagem));

  return async (): Promise<Pick<ServicoProvaSubstitutiva, 'exemptionType'> | undefined> => {
    const anotadas = await cobrancasAnotadas();
    const naoAnotadas = (cobrancas: Cobranca[] = []) =>
      cobrancas
        .filter(({tipoCobranca}) => Number(tipoCobranca) === SERVICO)
        .flatMap(({boleto}) => boleto ?? [])
        .filter(boleto => !anotadas.read(String(boleto)));

    // Without the new charge, because `sendOnce` looks no more once the order was accepted.
    let antes: Codigo[] | undefined;
    const procurar = (cobrancas?: Cobranca[]) => (antes = naoAnotadas(cobrancas));
    const desfecho = await sendOnce({
      key: `prova substitutiva ${idQuestionario}`,
      send: () => api.gerarServicoProvaSub({idQuestionario, cdAluno, origem: 'NORVEL_APP'}),
      // A new charge proves the order. Who pays no fee gets no charge, but a repeated order is free as well.
      findRecords: () => ifLoaded(api.getCobrancasEmAberto(), procurar),
      recordsBefore: () => ifLoadedOrNone(api.getCobrancasEmAberto(), procurar),
      needsRecordsBefore: true,
      isAccepted: ({ok, data}) => ok && Boolean(data?.idServico),
    });

    if (desfecho.end === 'falhou') {
      if (desfecho.lacksRecordsBefore) avisar('Atenção', SEM_COBRANCAS);
      else avisar(desfecho.answer?.ok ? `${FALHA} Id do serviço não encontrado.` : FALHA);
    }
    if (desfecho.end !== 'enviado') return undefined;

    const {record, answer} = desfecho;
    const acharNova = async () =>
      naoAnotadas(dataOf(await api.getCobrancasEmAberto())).find(boleto => !antes?.includes(boleto));
    const anotarNova = async () => {
      const nova = record ?? (antes && (await lookTwice(acharNova)));
      if (nova) await anotadas.keep(String(nova), {});
    };
    void anotarNova();
    return {exemptionType: answer && dataOf(answer)?.exemptionType};
  };
}
