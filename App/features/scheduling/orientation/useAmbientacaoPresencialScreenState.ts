/*
 * Holds the state of the orientation screen: the chosen type and class, the number of free places,
 * and the sending of a booking. Choosing a type narrows the classes, choosing a class counts its
 * places, and a booking then goes out for that class. Lists come from `useDadosDaAmbientacao` and
 * deletions from `useRemocaoDeAgendamento`, whose removed ids are filtered out of the history
 * here.
 */
import {useState} from 'react';

import type {PortalTurma, PortalTurmaInscricao} from '@/api/main/lyceum/ambientacaoPresencial';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import {screenEvents} from '@/core/log/screenEvents';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isSameId} from '@/core/texts/isSameId';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {enviarReserva} from '../enviarReserva';
import {motivoDaRecusa} from '../recusa';
import {novaInscricao} from './turmas';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';
import {useDadosDaAmbientacao} from './useDadosDaAmbientacao';
import {useRemocaoDeAgendamento} from './useRemocaoDeAgendamento';

const {logEvent, useLogOpening} = screenEvents('AmbientacaoPresencialScreen');

export function useAmbientacaoPresencialScreenState() {
  const {cdUsuario = ''} = useGlobalContextService();
  const service = useAmbientacaoPresencialService();
  const {notify} = useSharedMensagemModalProvider();
  const {removidos, onDeletarPress} = useRemocaoDeAgendamento();
  const {data, flFetching, hasFailed, refresh, fetch: carregar} = useDadosDaAmbientacao();
  useLogOpening();

  const [tipoAgendamentoSelecionado, setTipo] = useState<string>();
  const [idDaTurma, setIdDaTurma] = useState<PortalTurma['id']>();
  // Only the id is kept in state, and the class is looked up in the current list. If a reload no
  // longer brings that class, the selection disappears by itself.
  const turmaSelecionada = data.turmas?.find(({id}) => isSameId(id, idDaTurma));
  const vagas = useLoad(service.buscarQuantidadeVagasEmAberto, {manual: true});
  const flFetchingQuantidadeVagas = Boolean(turmaSelecionada) && vagas.flFetching;
  // Without a selected class the last count must not show, because it belongs to a class chosen
  // earlier.
  const flContadas = Boolean(turmaSelecionada) && !vagas.flFetching && !vagas.hasFailed;

  const onChangeTipoAgendamentoSelecionado = (tipo: string | undefined) => {
    // The class belongs to the previous type, so it can't stay selected under the new one.
    setIdDaTurma(undefined);
    setTipo(tipo);
  };
  const onChangeTurmaSelecionada = (turma: PortalTurma) => {
    setIdDaTurma(turma.id);
    void vagas.fetch(turma.id);
  };
  const fetch = () => {
    // A full load drops the chosen class but keeps the chosen type.
    setIdDaTurma(undefined);
    return carregar();
  };
  useReloadAfterSave({fetch, refresh});

  const {send: agendar, flEnviando: flSalvando} = useSendAndTell({
    operation: 'agendamento de ambientação',
    about: 'Ambientação presencial',
    send(turma: PortalTurma) {
      // Used for the bookings before sending and for those fetched afterwards, so both lists cover
      // the same class. The default covers an answer without a body.
      const naTurma = (agendamentos: PortalTurmaInscricao[] = []) =>
        agendamentos.filter(({idPortalTurma}) => isSameId(idPortalTurma?.id, turma.id));
      return enviarReserva({
        key: `ambientação ${turma.id}`,
        send: () => {
          // Not awaited, so that logging doesn't hold up the booking.
          void logEvent('REALIZOU AGENDAMENTO');
          return service.agendar(novaInscricao(cdUsuario, turma));
        },
        recordsBefore: naTurma(data.agendamentos),
        findRecords: () => ifLoaded(service.buscarAgendamentos(), naTurma),
        idOf: ({id}) => id,
      });
    },
    ifSent() {
      // Clears the class as well as the type, so the same booking isn't left ready to send again.
      onChangeTipoAgendamentoSelecionado(undefined);
      return {message: ['SUCESSO!', 'Seu agendamento foi realizado com sucesso!'], show: notify};
    },
    ifFailed({answer}, turma) {
      // The class may have filled up.
      void vagas.fetch(turma.id);
      // The reason can be an empty text or undefined, and `answer` itself can be missing. `||`
      // leads to the general message in all three cases, where `??` would let an empty text
      // through.
      const dsMotivo =
        (answer && motivoDaRecusa(answer)) ||
        'Não foi possível realizar o agendamento, por favor, tente novamente.';
      return {message: ['OCORREU UM ERRO!', dsMotivo], show: notify};
    },
  });

  return {
    tiposAgendamentos: data.tiposAgendamentos,
    tipoAgendamentoSelecionado,
    turmasParaOpcaoSelecionada: tipoAgendamentoSelecionado
      ? data.turmas?.filter(({tipoTurma}) => isSameId(tipoTurma, tipoAgendamentoSelecionado))
      : undefined,
    turmaSelecionada,
    historicoAgendamentos: data.agendamentos?.filter(({id}) => !removidos.includes(id)) ?? [],
    /** An answer without a body means that no place is free. */
    quantidadeVagasEmAberto: flContadas ? (vagas.data ?? 0) : undefined,
    flFetching,
    hasFailed,
    flFetchingQuantidadeVagas,
    flSalvando,
    fetch,
    onChangeTipoAgendamentoSelecionado,
    onChangeTurmaSelecionada,
    onAgendarPress: () => {
      if (turmaSelecionada) void agendar(turmaSelecionada);
    },
    onDeletarPress,
  };
}
