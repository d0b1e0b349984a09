/*
 * Holds the form for a new ticket: an area, a subject from that area, a description and
 * attachments. Choosing another area changes the key under which the subjects load and drops the
 * subject chosen before. The description passes through a submission draft, and restoring that
 * draft also makes the attachments resume. oQueFalta names what still stands in the way; the
 * screen has to hold back salvar while it gives a text, because sending itself checks the area and
 * the subject but not the rest.
 */
import {useState} from 'react';

import {avaApi} from '@/api/ava/AvaApi';
import type {AreaSae, AssuntoSae} from '@/api/ava/saeTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {screenEvents} from '@/core/log/screenEvents';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useFieldText} from '@/shared/fields/useFieldText';
import {useSubmissionDraft} from '@/shared/fields/useSubmissionDraft';
import {useAviso} from '../../useAviso';
import {registrarAtendimento} from './registrarAtendimento';
import {useAnexosDoAtendimento} from './useAnexosDoAtendimento';

const {logEvent, useLogOpening} = screenEvents('NovoSaeScreen');

export function useNovoSaeScreenState() {
  useLogOpening();
  const {userDetail} = useGlobalContextService();
  const {listaAreaSae, listaAssuntoSae} = avaApi();
  const [area, setArea] = useState<AreaSae>();
  const [assunto, setAssunto] = useState<AssuntoSae>();
  const avisar = useAviso();
  const anexos = useAnexosDoAtendimento();
  const digitado = useSubmissionDraft('atendimentoDigitado', 'novo');
  const [dsSolicitacao, setDsSolicitacao] = useFieldText({
    draft: digitado.draft,
    onRestored: anexos.retomar,
  });

  const areas = useLoad(listaAreaSae);
  // Before an area is chosen there is nothing to ask for, so the load succeeds without data and
  // without a request.
  const assuntos = useLoad(async () => (area ? listaAssuntoSae(area.idArea) : {ok: true}), {
    key: area?.idArea,
  });

  // The area stays chosen, so another ticket can be written with the subjects already loaded.
  function esvaziar() {
    setAssunto(undefined);
    setDsSolicitacao('');
    anexos.esvaziar();
  }

  const {send: salvar, flEnviando} = useSendAndTell({
    async send() {
      if (!area || !assunto) return undefined;
      void logEvent('CLICOU', {tipoConteudo: 'BOTÃO', itemTela: 'BOTÃO SALVAR'});
      const nova = {
        cdAluno: userDetail?.cdUsuario ?? '',
        idArea: area.idArea,
        area: area.descricao,
        idAssunto: assunto.idAssunto,
        assunto: assunto.descricao,
        descricaoSolicitacao: dsSolicitacao,
        listaAnexos: anexos.listaAnexos,
      };
      return digitado.send(() => registrarAtendimento(nova));
    },
    ifSent({protocolo}) {
      esvaziar();
      return {
        message: ['SUCESSO!', `Protocolo número ${protocolo}.\nAtendimento cadastrado.`],
        show: avisar,
      };
    },
    ifFailed: {
      message: [
        'ERRO!',
        'Não foi possível registrar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.',
      ],
      show: avisar,
    },
  });

  // The first gap in this order wins: with an area but neither subject nor description, the result
  // is “Escolha o assunto.”
  function oQueFalta(): string | undefined {
    if (!area) return 'Escolha a área.';
    if (!assunto) return 'Escolha o assunto.';
    if (digitado.flEnviando) return 'Aguarde o envio da solicitação anterior.';
    // Spaces alone count as no description.
    if (!dsSolicitacao.trim()) return 'Escreva a descrição da solicitação.';
    if (anexos.flEnviando) return 'Aguarde o envio do arquivo.';
    // A picked file that wasn't added wouldn't be sent with the ticket.
    if (anexos.campoAnexo.arquivos.length)
      return 'Descreva o arquivo escolhido e toque em “Adicionar arquivo”, ou remova-o.';
    return undefined;
  }

  return {
    areas,
    area,
    escolherArea(nova: AreaSae) {
      // Choosing the same area again leaves the key unchanged, so the subjects are fetched by hand
      // and the chosen subject stays.
      if (nova.idArea === area?.idArea) return void assuntos.fetch();
      setArea(nova);
      // A subject kept from the former area would be sent under the new idArea.
      setAssunto(undefined);
    },
    assuntos,
    assunto,
    setAssunto,
    dsSolicitacao,
    setDsSolicitacao,
    anexos,
    dsFalta: oQueFalta(),
    flSalvando: flEnviando,
    /** Also true while a ticket from an earlier visit to this screen is being sent. */
    flTravado: digitado.flEnviando,
    salvar,
  };
}
