import {useState} from 'react';

import type {PortalTurma} from '../../../api/main/lyceum/ambientacaoPresencial';
import {useLoad} from '../../../core/hooks/useLoad';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {useEnvioDeAgendamento} from '../useEnvioDeAgendamento';
import {novaInscricao} from './turmas';
import {useAmbientacaoPresencialService} from './useAmbientacaoPresencialService';
import {useAvisoDaAmbientacao} from './useAvisoDaAmbientacao';
import {useDadosDaAmbientacao} from './useDadosDaAmbientacao';
import {useRemocaoDeAgendamento} from './useRemocaoDeAgendamento';

const {registrar, useAcessoTela} = eventosDaTela('AmbientacaoPresencialScreen');

/** The choice of a kind and a class, its booking, and the bookings there are. */
export function useAmbientacaoPresencialScreenState() {
  const {cdUsuario = ''} = useGlobalContextService();
  const service = useAmbientacaoPresencialService();
  const avisar = useAvisoDaAmbientacao();
  const {flEnviando: flSalvando, agendar} = useEnvioDeAgendamento();
  const {removidos, onDeletarPress} = useRemocaoDeAgendamento(avisar);
  const {data, flFetching, flFalhou, fetch: carregar} = useDadosDaAmbientacao();
  useAcessoTela();

  const [tipoAgendamentoSelecionado, setTipo] = useState<string>();
  const [turmaSelecionada, setTurma] = useState<PortalTurma>();
  const vagas = useLoad(service.buscarQuantidadeVagasEmAberto, {manual: true});
  const flFetchingQuantidadeVagas = Boolean(turmaSelecionada) && vagas.flFetching;
  const flContadas = Boolean(turmaSelecionada) && !vagas.flFetching && !vagas.flFalhou;

  const onChangeTipoAgendamentoSelecionado = (tipo: string | undefined) => {
    setTurma(undefined);
    setTipo(tipo);
  };
  const onChangeTurmaSelecionada = (turma: PortalTurma) => {
    setTurma(turma);
    void vagas.fetch(turma.id);
  };
  const fetch = () => {
    setTurma(undefined);
    return carregar();
  };

  const onAgendarPress = async () => {
    if (!turmaSelecionada) return;
    const {id} = turmaSelecionada;
    const isCurrent = naSessao();
    const resposta = await agendar({
      chave: `ambientação ${id}`,
      enviar: () => {
        void registrar('REALIZOU AGENDAMENTO');
        return service.agendar(novaInscricao(cdUsuario, turmaSelecionada));
      },
      procurar: async () => {
        const {ok, data: agendamentos} = await service.buscarAgendamentos();
        if (!ok) return undefined;
        return Boolean(agendamentos?.some(({idPortalTurma}) => mesmoCodigo(idPortalTurma?.id, id)));
      },
    });
    if (!resposta || !isCurrent()) return;
    if (resposta.ok) {
      onChangeTipoAgendamentoSelecionado(undefined);
      void fetch();
      avisar(true, 'Seu agendamento foi realizado com sucesso!');
    } else
      avisar(
        false,
        resposta.dsMotivo || 'Não foi possível realizar o agendamento, por favor, tente novamente.',
      );
  };

  return {
    tiposAgendamentos: data.tiposAgendamentos,
    tipoAgendamentoSelecionado,
    turmasParaOpcaoSelecionada: tipoAgendamentoSelecionado
      ? data.turmas?.filter(({tipoTurma}) => mesmoCodigo(tipoTurma, tipoAgendamentoSelecionado))
      : undefined,
    turmaSelecionada,
    historicoAgendamentos: data.agendamentos?.filter(({id}) => !removidos.includes(id)) ?? [],
    /** An answer without a body means none. */
    quantidadeVagasEmAberto: flContadas ? (vagas.data ?? 0) : undefined,
    flFetching,
    flFalhou,
    flFetchingQuantidadeVagas,
    flSalvando,
    fetch,
    onChangeTipoAgendamentoSelecionado,
    onChangeTurmaSelecionada,
    onAgendarPress,
    onDeletarPress,
  };
}
