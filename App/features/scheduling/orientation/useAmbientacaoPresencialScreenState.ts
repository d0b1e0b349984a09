import {useState} from 'react';

import type {PortalTurma, PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {ifLoaded} from '@/core/http/ifLoaded';
import {screenEvents} from '@/core/log/screenEvents';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {enviarReserva} from '../enviarReserva';
import {motivoDaRecusa} from '../recusa';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';
import {novaInscricao} from './turmas';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';
import {useAvisoDaAmbientacao} from './useAvisoDaAmbientacao';
import {useDadosDaAmbientacao} from './useDadosDaAmbientacao';
import {useRemocaoDeAgendamento} from './useRemocaoDeAgendamento';

const {logEvent, useLogOpening} = screenEvents('AmbientacaoPresencialScreen');

/**
 * Lets the student choose a kind of class and then a class, sends the booking, and lists the student's earlier
 * bookings.
 */
export function useAmbientacaoPresencialScreenState() {
  const {cdUsuario = ''} = useGlobalContextService();
  const service = useAmbientacaoPresencialService();
  const {flEnviando: flSalvando, once: umaPorVez, tellIfAway} = useUmAgendamentoPorVez('de ambientação');
  const avisar = useAvisoDaAmbientacao(tellIfAway);
  const {removidos, onDeletarPress} = useRemocaoDeAgendamento({umaPorVez, avisar});
  const {data, flFetching, hasFailed, refresh, fetch: carregar} = useDadosDaAmbientacao();
  useLogOpening();

  const [tipoAgendamentoSelecionado, setTipo] = useState<string>();
  const [idDaTurma, setIdDaTurma] = useState<PortalTurma['id']>();
  const turmaSelecionada = data.turmas?.find(({id}) => isSameId(id, idDaTurma));
  const vagas = useLoad(service.buscarQuantidadeVagasEmAberto, {manual: true});
  const flFetchingQuantidadeVagas = Boolean(turmaSelecionada) && vagas.flFetching;
  const flContadas = Boolean(turmaSelecionada) && !vagas.flFetching && !vagas.hasFailed;

  const onChangeTipoAgendamentoSelecionado = (tipo: string | undefined) => {
    setIdDaTurma(undefined);
    setTipo(tipo);
  };
  const onChangeTurmaSelecionada = (turma: PortalTurma) => {
    setIdDaTurma(turma.id);
    void vagas.fetch(turma.id);
  };
  const fetch = () => {
    setIdDaTurma(undefined);
    return carregar();
  };
  useReloadAfterSave({fetch, refresh});

  const agendar = async (turma: PortalTurma) => {
    const isCurrent = captureSession();
    const naTurma = (agendamentos: PortalTurmaInscricao[] = []) =>
      agendamentos.filter(({idPortalTurma}) => isSameId(idPortalTurma?.id, turma.id));
    const {end, answer} = await enviarReserva({
      key: `ambientação ${turma.id}`,
      send: () => {
        void logEvent('REALIZOU AGENDAMENTO');
        return service.agendar(novaInscricao(cdUsuario, turma));
      },
      recordsBefore: naTurma(data.agendamentos),
      findRecords: () => ifLoaded(service.buscarAgendamentos(), naTurma),
      idOf: ({id}) => id,
    });
    if (!isCurrent()) return;
    if (end === 'enviado') {
      onChangeTipoAgendamentoSelecionado(undefined);
      announceSave();
      avisar(true, 'Seu agendamento foi realizado com sucesso!');
    } else if (end === 'falhou') {
      avisar(
        false,
        (answer && motivoDaRecusa(answer)) ||
          'Não foi possível realizar o agendamento, por favor, tente novamente.',
      );
      // Asks for the number of free places again, because the class may have filled up.
      void vagas.fetch(turma.id);
    }
  };

  return {
    tiposAgendamentos: data.tiposAgendamentos,
    tipoAgendamentoSelecionado,
    turmasParaOpcaoSelecionada: tipoAgendamentoSelecionado
      ? data.turmas?.filter(({tipoTurma}) => isSameId(tipoTurma, tipoAgendamentoSelecionado))
      : undefined,
    turmaSelecionada,
    historicoAgendamentos: data.agendamentos?.filter(({id}) => !removidos.includes(id)) ?? [],
    /** The number of free places. An answer without a body means that there are none. */
    quantidadeVagasEmAberto: flContadas ? (vagas.data ?? 0) : undefined,
    flFetching,
    hasFailed,
    flFetchingQuantidadeVagas,
    flSalvando,
    fetch,
    onChangeTipoAgendamentoSelecionado,
    onChangeTurmaSelecionada,
    onAgendarPress: () => {
      if (turmaSelecionada) void umaPorVez(() => agendar(turmaSelecionada));
    },
    onDeletarPress,
  };
}
