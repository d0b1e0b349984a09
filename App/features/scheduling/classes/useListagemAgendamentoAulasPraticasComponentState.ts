/*
 * Loads the classes on offer for a subject and the student's bookings into one list, and starts
 * booking, changing and cancelling from there. Nothing is requested until the course is known, and
 * the list counts as fetching until then. If one of the two requests fails, the rows of the other
 * are still shown, with hasFailed set. Opening the form closes the parent sheet, and
 * onAbrirNovamente may run once the form reports success.
 */
import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useEffectEvent} from 'react';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import {useUserState} from '@/core/profile/useUserState';
import {captureSession} from '@/core/session/captureSession';
import {useDisciplina} from '@/features/subjects/public/DisciplinaContext';
import type {LoadState} from '@/shared/screens/LoadState';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {ToastRef} from '@/shared/toasts/toast';
import {codigosDe} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';
import {useCancelamentoDeAula} from './useCancelamentoDeAula';

const {logEvent} = screenEvents('ListagemAgendamentoAulasPraticasComponent');

const ESPERA_MS = 1000;

export interface ListagemAulasProps {
  parentBottomSheet: BottomSheetRef;
  toastRef: ToastRef;
  onAbrirNovamente?: () => void;
}

export function useListagemAgendamentoAulasPraticasComponentState({
  parentBottomSheet,
  toastRef,
  onAbrirNovamente,
}: ListagemAulasProps) {
  const service = useAgendamentoAulasPraticasService();
  const disciplina = useDisciplina();
  const {cdCurso} = useUserState().state;
  const navigation = useContext(NavigationContext);
  const isOnTop = useOnTop();

  const {ano, semestre, cdDisciplina} = disciplina;
  // Null while cdCurso is missing. Otherwise it names the subject and term whose rows are loaded,
  // so a change of either gives a new key.
  const chave = cdCurso ? [ano, semestre, cdCurso, cdDisciplina].join(' ') : null;
  const codigos = codigosDe({nrAno: ano, nrSemestre: semestre, cdCurso, cdDisciplina});
  const buscarAgendamentos = () => service.buscarAgendamentosDoAluno(...codigos);

  const carga = useLoad(
    async () => {
      if (!chave) return {ok: true};
      const ofertas = await service.buscarOfertas(...codigos);
      const agendamentos = await buscarAgendamentos();
      // Offers come before bookings, and a failed answer adds no rows. With three offers and
      // failed bookings the list has three rows and hasFailed is true.
      const linhas = [ofertas, agendamentos].flatMap(({ok, data}) => (ok && data) || []);
      const hasFailed = !ofertas.ok || !agendamentos.ok;
      // ok is true even when a request failed, because the rows that did arrive must get through.
      // The failure travels inside data and is merged into hasFailed below.
      return {ok: true, data: {linhas, hasFailed}, isMakeshift: hasFailed};
    },
    {key: chave},
  );
  useReloadAfterSave(carga);

  const clicou = (itemTela: string) =>
    void logEvent('CLICOU', {conteudo: 'AGENDAMENTO HIBRIDO', itemTela, shortname: cdDisciplina});
  // An effect event reads the current cdDisciplina without being a dependency, so the opening is
  // logged when chave changes and not on other renders.
  const acessou = useEffectEvent(() => void logEvent('ACESSO A TELA', {shortname: cdDisciplina}));
  useEffect(() => {
    if (chave) acessou();
  }, [chave]);

  const onAgendar = (item: OfertaAgendamento) => {
    // The second of two quick taps can still hit the sheet while it closes.
    if (!isOnTop()) return;
    // Taken before leaving, so that the delayed callback can tell whether the same session is
    // still running.
    const isCurrent = captureSession();
    parentBottomSheet.close();
    navigate('FormularioAgendamentoAulasPraticasScreen', {
      item,
      disciplina,
      onAgendamentoCallback: () =>
        void setTimeout(() => {
          // During the wait the student may have logged out or gone to another screen, and then
          // nothing happens. Without a navigation context nothing happens either.
          if (isCurrent() && navigation?.isFocused()) onAbrirNovamente?.();
        }, ESPERA_MS),
    });
    clicou(item.ofertaAgendamentoItem ? 'BOTAO EDITAR AGENDAMENTO' : 'BOTAO REALIZAR AGENDAMENTO');
  };

  const linhas: LoadState<OfertaAgendamento[]> = {
    ...carga,
    data: carga.data?.linhas,
    flFetching: carga.flFetching || !chave,
    hasFailed: carga.hasFailed || Boolean(carga.data?.hasFailed),
  };
  return {
    carga: linhas,
    onAgendar,
    ...useCancelamentoDeAula({
      toastDaLista: toastRef,
      buscarAgendamentos,
      onCancelado: () => clicou('BOTAO CANCELAR AGENDAMENTO'),
    }),
  };
}
