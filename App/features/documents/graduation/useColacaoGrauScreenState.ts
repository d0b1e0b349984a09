/*
 * Gathers what the graduation screen shows: permissions, the loads of documents, progress, ENADE
 * and subjects, and the chosen step. From these it derives the list of steps, a value for each
 * step but ENADE, and the colours. One progress record feeds AC, AE and CHC, while the subjects
 * decide both on the circle of the ENADE and on the poll.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {Permissao} from '@/core/auth/permissoes';
import {useLoad} from '@/core/hooks/useLoad';
import {isEAD, isHibrido} from '@/core/profile/currentProfile';
import {toNullableBoolean} from '@/core/texts/values';
import {ControleServicoFlags} from '@/shared/access/ControleServicoFlags';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {Colors} from '@/theme/Colors';
import type {ValidacoesConclusao} from '../completion/ValidacoesConclusao';
import {type Passo, passosDaColacao} from './passos';
import {situacaoEnade} from './situacaoEnade';
import {useCargaInsistente} from './useCargaInsistente';
import {usePatrono} from './usePatrono';
import {corDoValor, documentosEntregues, exigeExtensao, extensao, percentual} from './valores';

export function useColacaoGrauScreenState() {
  const api = mainApi();
  const {permissoes} = usePermissoes();
  const {isActive} = useServicos();
  const [escolhido, setEscolhido] = useState<Passo>('DA');

  const {data: dadosConclusao} = useLoad(api.getDadosConclusao);
  const documentos = useCargaInsistente(api.getDocumentacaoAcademica);
  const andamento = useCargaInsistente(api.getAndamentoDoCurso);
  const enade = useLoad(async () => {
    const answer = await api.getStatusProvaEnade();
    // The time is read when the answer arrives, so the status doesn't change by itself at
    // midnight. Missing data counts as no record.
    return answer.ok ? {ok: true, data: situacaoEnade(answer.data ?? [], Date.now())} : answer;
  });
  const disciplinas = useLoad(api.listarDisciplinas);

  // A permission that is missing or not loaded yet counts as refused.
  const isPermitido = (chave: Permissao) => toNullableBoolean(permissoes?.[chave]) === true;
  const validacoes: ValidacoesConclusao = {
    showButtonHistorico: isPermitido('MENU_LATERAL_CERTIFICADO_ALUNOS_CONCLUIDOS'),
    showBtnDeclaracao: isPermitido('MENU_LATERAL_ALUNO_DIPLOMA_DIGITAL'),
    disabledButtonCertificadoConclusaoHistorico: isPermitido('VISUALIZAR_HISTORICO_ESCOLAR'),
  };
  // The step AE needs both the permission and the active service. If one is lacking, the step is
  // left out and the later ones move up: ENADE becomes number 4 instead of 5.
  const flExtensao =
    isPermitido('COMPONENTE_ACOMPANHAMENTO_EXTENSAO') &&
    isActive(ControleServicoFlags.ativarAtividadeExtensao);
  const flExigeExtensao = exigeExtensao(andamento.data, isEAD() || isHibrido());

  // This match depends on upper case, unlike those in usePatrono. Until the subjects are loaded
  // the list is undefined, and ENADE has no circle.
  const preparatorias = disciplinas.data?.filter(({nmDisciplina}) =>
    String(nmDisciplina ?? '').includes('VAVERAV-ID'),
  );
  const valores = {
    DA: documentosEntregues(documentos.data),
    AC: percentual(andamento.data?.atv_complementares?.percent),
    AE: extensao(andamento.data, flExigeExtensao),
    CHC: percentual(andamento.data?.disciplinas?.percent),
  };

  // A failed ENADE load gives no colour, as any would claim a status. While it's still loading the
  // circle is amber, like the other steps without a value.
  const corDe = (passo: Passo) => {
    if (passo !== 'ENADE') return corDoValor(valores[passo]);
    return enade.hasFailed ? undefined : (enade.data?.cor ?? Colors.amber);
  };

  return {
    validacoes,
    dadosConclusao,
    passos: passosDaColacao({flExtensao, flEnade: Boolean(preparatorias?.length)}),
    escolhido,
    setEscolhido,
    valores,
    corDe,
    documentos,
    andamento,
    flExigeExtensao,
    enade,
    disciplinas,
    preparatoria: preparatorias?.[0],
    patrono: usePatrono(disciplinas.data),
  };
}

export type EstadoDaColacao = ReturnType<typeof useColacaoGrauScreenState>;
