/*
 * Holds the state of the guardian's form, from loading the record to sending it. The loaded or
 * last sent record becomes the form's starting values, `useRegistro` joins them with the draft,
 * and the result is checked anew on each render. Sending turns the form into the server's shape;
 * success drops the draft and leaves the screen, failure keeps the draft and shows a toast.
 */
import {useMemo, useState} from 'react';

import type {DadosResponsavel} from '@/api/main/lyceum/documentosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {type Message, useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {draftOf} from '@/core/session/draftOf';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {showErrorToast, showSuccessToast} from '@/shared/toasts/showToast';
import {telaDepoisDosDados} from '../forms/telaDepoisDosDados';
import {BRASIL, isBrasil, useCidades, useEstados, usePaises} from '../forms/useLugares';
import type {Digitado} from '../forms/useMudancas';
import {useRegistro} from '../forms/useRegistro';
import {cpfCompleto, texto} from '../forms/valores';
import {responsavelDoAluno} from '../registrosDoAluno';
import {
  conferirResponsavel,
  DEPENDENTES,
  type Formulario,
  montarResponsavel,
  moraNoBrasil,
  NOVO,
} from './responsavel';

const {logEvent, useLogOpening} = screenEvents('DADOS DO RESPONSAVEL');
const FALHA: Message = ['Erro!', 'Tivemos um problema ao atualizar os dados do responsável.'];
const SUCESSO: Message = ['Sucesso!', 'Dados do responsável atualizados com sucesso!'];
/**
 * Shared by both log events of a send; the one for a failure overrides `tipoConteudo`.
 */
const CONFIRMAR = {itemTela: 'CONFIRMAR DADOS', tipoConteudo: 'PERFIL'};

export function useResponsavelState({
  route: {params},
  navigation,
}: ScreenProps<'DocumentosAssinaturaCadastroResponsavelScreen'>) {
  const api = mainApi();
  const {cdUsuario, cursoList} = useGlobalContextService();
  useLogOpening();

  const carga = useLoad(() => responsavelDoAluno.ler(api));
  /** For a student who comes back to this form, because `carga` still contains the data from before. */
  const [salvo, setSalvo] = useState<DadosResponsavel>();
  // What was sent last wins over what was loaded, since `carga` isn't loaded again after a send.
  const noServidor = salvo ?? carga.data;
  // The order of the spreads matters: `NOVO` supplies the fields that the server left out, and the
  // server's values replace its blanks. The country starts as Brazil even for an address abroad;
  // `moraNoBrasil` then recognises the latter by the letters in its city.
  const guardado = useMemo(
    (): Formulario => ({
      ...NOVO,
      ...noServidor,
      nrCpf: cpfCompleto(noServidor?.nrCpf),
      'pais.escolhido': BRASIL,
    }),
    [noServidor],
  );
  // Belongs to one user: another `cdUsuario` gets a draft of its own.
  const rascunho = useMemo(
    () => draftOf<Digitado<Formulario>>('responsavelDigitado', cdUsuario, ''),
    [cdUsuario],
  );
  const flLido = !carga.flFetching && !carga.hasFailed;
  // The draft is held back until the record has been read without failure. Before that `guardado`
  // contains only blanks, which are no base for what was typed.
  const {registro, campo} = useRegistro(guardado, DEPENDENTES, flLido ? rascunho : undefined);
  const {flValido, dsFalta, errados} = conferirResponsavel(registro);
  const flBrasil = isBrasil(registro['pais.escolhido']);
  const paises = usePaises('pais');
  const estados = useEstados();
  // Abroad the state is passed on as empty, whatever text `dsUf` holds, because cities are offered
  // for Brazilian states only.
  const cidades = useCidades(flBrasil ? texto(registro.dsUf) : '', 'municipio');

  const {send, flEnviando} = useSendAndTell({
    async send() {
      void logEvent('ATUALIZOU DADOS DO RESP.', CONFIRMAR);
      const responsavel = montarResponsavel(registro);
      // Gets the new record, the one known from the server (empty if there is none) and the
      // request itself, which is not sent here directly.
      const ok = await responsavelDoAluno.gravar(responsavel, noServidor ?? {}, () =>
        api.postDadosResponsavelAssinatura(responsavel),
      );
      // Only after success: when sending fails, the typed values have to outlive the screen.
      if (ok) rascunho.forget();
      // Hands the record on to `ifSent`, so that `salvo` is what was sent and not what the form
      // holds by then.
      return {ok, responsavel};
    },
    ifSent({responsavel}) {
      // Changes `noServidor`, from which `guardado` is built again.
      setSalvo(responsavel);
      return params?.flOrigemRegraAcesso
        ? {messageIfAway: SUCESSO, next: () => navigate(telaDepoisDosDados(cursoList), params)}
        : {message: SUCESSO, show: showSuccessToast, next: () => navigation.goBack()};
    },
    ifFailed() {
      void logEvent('ATUALIZOU DADOS DO RESP.', {
        ...CONFIRMAR,
        tipoConteudo: 'ERRO AO ATUALIZAR',
        status: 0,
      });
      return {message: FALHA, show: showErrorToast};
    },
  });

  return {
    carga,
    // Adds the mark for a wrong value to what `useRegistro` gives for the field. A field that is
    // merely missing is marked only if `conferir` lists it in `errados`.
    campo: (nome: keyof Formulario) => ({...campo(nome), flFalta: errados.includes(nome)}),
    flBrasil,
    marca: moraNoBrasil(registro) ? ' *' : '',
    flSemEstado: !texto(registro.dsUf),
    paises,
    estados,
    cidades,
    flValido,
    dsFalta,
    flSalvando: flEnviando,
    onConfirmarDadosPress: () => void send(),
    onVoltarPress: () => {
      void logEvent('VOLTAR PARA', {itemTela: 'VOLTAR', tipoConteudo: 'VOLTAR'});
      navigation.goBack();
    },
  };
}
