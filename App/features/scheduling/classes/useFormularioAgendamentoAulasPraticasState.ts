import {useRef, useState} from 'react';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {captureSession} from '@/core/session/captureSession';
import type {DisciplinaAberta} from '@/features/subjects/public/DisciplinaContext';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {toast, type ToastHostRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {motivoDaRecusa} from '../recusa';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';
import {
  codigosDe,
  type Dia,
  diaDe,
  diasDaOferta,
  type Horario,
  horarioDe,
  horariosDoDia,
  horariosParaEscolher,
  idDaOferta,
} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';
import {useEnvioDaAula} from './useEnvioDaAula';

const FALHA = 'Ocorreu um erro!';
const NAO_AGENDADO = 'Não foi possível realizar o agendamento';

export interface ParametrosDoFormulario {
  /** The practical class to book, or the booking to change. */
  item: OfertaAgendamento;
  disciplina?: DisciplinaAberta;
  /** Runs after a successful booking or change, when the student is back on the subject's page. */
  onAgendamentoCallback?: () => void;
}

/** Lets the student choose a day and a time, sends the booking and then leads back to the subject's page. */
export function useFormularioAgendamentoAulasPraticasState({
  navigation,
  route: {params},
}: ScreenProps<'FormularioAgendamentoAulasPraticasScreen'>) {
  const {item, disciplina, onAgendamentoCallback} = params;
  const {buscarHorariosAgendamento} = useAgendamentoAulasPraticasService();
  const enviar = useEnvioDaAula(item, disciplina?.cdDisciplina);
  const {flEnviando, once: umaPorVez, tellIfAway} = useUmAgendamentoPorVez(`de aula ${idDaOferta(item)}`);
  const toastRef = useRef<ToastHostRef>(null);
  const alertaAgendamentoBottomSheetRef = useRef<BottomSheetRef>(null);

  const idOferta = idDaOferta(item);
  const carga = useLoad(() => buscarHorariosAgendamento(idOferta, ...codigosDe(item), item.idSala as string));
  const horarios = horariosParaEscolher(carga.data, item);

  const agendado = item.ofertaAgendamentoItem;
  const [diaSelecionado, setDiaSelecionado] = useState<Dia | undefined>(
    agendado?.dtOferta ? diaDe(agendado.dtOferta) : undefined,
  );
  const [horarioSelecionado, setHorarioSelecionado] = useState<Horario | undefined>(
    agendado?.dtOferta ? horarioDe(agendado) : undefined,
  );
  const [flAgendado, setFlAgendado] = useState(false);

  const sair = useWhenOnTop(() => {
    navigation.goBack();
    onAgendamentoCallback?.();
  });

  const onAgendar = () =>
    umaPorVez(async () => {
      if (!horarioSelecionado) return;
      const isCurrent = captureSession();
      const {end, answer} = await enviar(horarioSelecionado.data);
      if (!isCurrent()) return;
      alertaAgendamentoBottomSheetRef.current?.close();
      if (end === 'enviado') {
        setFlAgendado(true);
        if (!tellIfAway('Sucesso!', item.nmOferta ?? undefined))
          ToastUtil.mostrar({dsSubtitulo: 'Sucesso!', config: ToastUtil.getSuccessConfig, ref: toast});
        announceSave();
        sair();
      } else if (end === 'falhou') {
        const dsSubtitulo = (answer && motivoDaRecusa(answer)) || NAO_AGENDADO;
        if (!tellIfAway(FALHA, dsSubtitulo))
          ToastUtil.mostrar({
            dsTitulo: FALHA,
            dsSubtitulo,
            config: ToastUtil.getErrorConfig,
            ref: toastRef,
          });
      }
    });

  return {
    item,
    carga,
    diasDataSource: diasDaOferta(horarios, idOferta),
    diaSelecionado,
    horariosDataSource: horariosDoDia(horarios, diaSelecionado),
    horarioSelecionado,
    onSelecionarDia: (dia: Dia) => {
      setDiaSelecionado(dia);
      setHorarioSelecionado(undefined);
    },
    onSelecionarHorario: setHorarioSelecionado,
    flAgendando: flEnviando || flAgendado,
    onAgendar,
    onSalvar: () => alertaAgendamentoBottomSheetRef.current?.open(),
    onFecharAlerta: () => alertaAgendamentoBottomSheetRef.current?.close(),
    toastRef,
    alertaAgendamentoBottomSheetRef,
  };
}
