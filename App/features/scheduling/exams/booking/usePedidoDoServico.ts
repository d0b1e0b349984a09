import type {AgendamentoAvaliacaoDigital, ServicoProvaSubstitutiva} from '@/api/main/agendamentoTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {useSendOnceWithList} from '@/core/hooks/useSendOnceWithList';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {dataOf} from '@/core/http/dataOf';
import {lookTwice} from '@/core/http/lookTwice';
import {dialog} from '@/core/platform/dialog';
import {keptForStudent} from '@/core/session/keptForStudent';
import {isSubstitutiva} from './provaSubstitutiva';

const FALHA = 'Falha na criação do serviço para Prova substitutiva.';
const SEM_COBRANCAS =
  'A prova não foi agendada, pois não foi possível consultar suas cobranças em aberto. Tente novamente.';
/** The value of `tipoCobranca` for paid services, such as a substitute exam. */
const SERVICO = 2;
const UM_MES = 30 * 24 * 60 * 60 * 1000;

/**
 * The charges of the services ordered so far. A charge doesn't tell its exam, so the charge of one exam could
 * otherwise pass for that of another, whose order got lost.
 */
const cobrancasAnotadas = keptForStudent('cobrancasDeProvasSubstitutivas', UM_MES);

/** Gives undefined unless it is certain that the service was ordered. */
export function usePedidoDoServico(agendamento: AgendamentoAvaliacaoDigital) {
  const api = mainApi();
  const avisar = useWhenOnTop((titulo: string, mensagem?: string) => dialog.alert(titulo, mensagem));
  const enviarUmaVez = useSendOnceWithList(api.getCobrancasEmAberto, isSubstitutiva(agendamento));
  const {idQuestionario, cdAluno} = agendamento;

  return async (): Promise<Pick<ServicoProvaSubstitutiva, 'exemptionType'> | undefined> => {
    const anotadas = await cobrancasAnotadas();
    const naoAnotadas = (cobrancas: Cobranca[] = []) =>
      cobrancas
        .filter(({tipoCobranca}) => Number(tipoCobranca) === SERVICO)
        .flatMap(({boleto}) => boleto ?? [])
        .filter(boleto => !anotadas.read(String(boleto)));

    /** The charges from before the order, which `enviarUmaVez` reads before it sends. */
    let antes: Codigo[] | undefined;
    const desfecho = await enviarUmaVez({
      key: `prova substitutiva ${idQuestionario}`,
      send: () => api.gerarServicoProvaSub({idQuestionario, cdAluno, origem: 'NORVEL_APP'}),
      // A student who needn't pay gets no charge. After a lost answer the service may be ordered for them twice, but
      // both orders are free.
      similarRecords(cobrancas) {
        antes = naoAnotadas(cobrancas);
        return antes;
      },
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
    // Not awaited, as the booking needn't wait for it.
    void anotarNova();
    return {exemptionType: answer && dataOf(answer)?.exemptionType};
  };
}
