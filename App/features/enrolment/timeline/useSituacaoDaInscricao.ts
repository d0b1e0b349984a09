/*
 * Gathers what is known about one applicant's enrolment and turns it into a timeline of steps.
 * Each read goes through useLeitura and puts its result into lida, novoAluno or campanhas, from
 * which etapasDaInscricao builds the timeline on the next render, while failures collect in
 * falhas. ler starts the reads, and the isLatest check it gets from take ends an older run once a
 * newer one has begun. What the applicant submits or chooses is merged into the same lida without
 * starting a read.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import type {CampanhaAtiva} from '@/api/gateway/captacaoTypes';
import type {Codigo} from '@/api/types';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLatest} from '@/core/hooks/useLatest';
import {useCaptacaoService} from '../public/useCaptacaoService';
import {ditoAoCandidato, type PassoFeito} from './ditoAoCandidato';
import {etapasDaInscricao, isSegurancaPublica} from './etapasDaInscricao';
import {
  lerAproveitamento,
  lerComprovanteVinculo,
  lerMensalidade,
  lerSelfie,
  lerVestibular,
} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';
import {type Falhas, tiramAsEtapas} from './tiramAsEtapas';
import {useLeitura} from './useLeitura';

/** In milliseconds. The university's systems learn of a new payment that late. */
const ESPERA_DA_MENSALIDADE = 1000;

export function useSituacaoDaInscricao(inscricao: InscricaoCaptacao) {
  const {buscarCampanhasAtivas, buscarDadosTroteDoBem} = useCaptacaoService();
  const take = useLatest();
  const [lida, setLida] = useState<SituacaoLida>({});
  const [campanhas, setCampanhas] = useState<CampanhaAtiva[]>();
  const [novoAluno, setNovoAluno] = useState<{nrAluno?: Codigo | null}>();
  const [flFetching, setFlFetching] = useState(true);
  const [falhas, setFalhas] = useState<Falhas>({});

  const {cdCandidato} = inscricao;
  const cdConcurso = inscricao.cdConcurso ?? '';
  const flSegurancaPublica = isSegurancaPublica(inscricao);
  // A failure counts as 'cedo' when the handler was made during a visible load and as 'tarde'
  // otherwise. Success stores false, which clears the earlier mark of the same read.
  const marcar = (leitura: keyof Falhas) => (hasFailed: boolean) =>
    setFalhas(antes => ({...antes, [leitura]: hasFailed && (flFetching ? 'cedo' : 'tarde')}));
  // Merges into the state of the moment, because a read may finish after the applicant has changed
  // something. Keys missing from novidade keep their value, but a key that is present with
  // undefined overwrites it.
  const acrescentar = (novidade: SituacaoLida) => setLida(antes => ({...antes, ...novidade}));
  // With a passo, the answer goes through ditoAoCandidato.sobre before it is merged. Without one,
  // as for the monthly fee, it is merged as read, and its failures are marked under 'mensalidade'.
  const daInscricao = <T>(
    passo: PassoFeito | undefined,
    pedir: (candidato: Codigo, concurso: Codigo) => Promise<LoadAnswer<T>>,
    ler: (data: T | undefined) => SituacaoLida,
  ) => ({
    pedir: () => pedir(cdCandidato, cdConcurso),
    aplicar: (data: T | undefined) =>
      acrescentar(passo ? ditoAoCandidato.sobre(ler(data), passo, cdCandidato) : ler(data)),
    marcar: marcar(passo ?? 'mensalidade'),
  });

  const atualizarVestibular = useLeitura(
    daInscricao('vestibular', candidatoCentralApi().getDadosVestibular, data =>
      lerVestibular(data, flSegurancaPublica),
    ),
  );
  const atualizarAproveitamento = useLeitura({
    ...daInscricao('aproveitamento', candidatoCentralApi().getDadosAproveitamento, lerAproveitamento),
    // An answer about an earlier, decided request would close the form that the applicant is filling in.
    isEmUso: data =>
      Boolean(lida.flPedindoAproveitamento) && !lerAproveitamento(data).flAproveitamentoEmAnalise,
  });
  const atualizarSelfie = useLeitura(daInscricao('selfie', buscarDadosTroteDoBem, lerSelfie));
  const atualizarComprovante = useLeitura(
    daInscricao('comprovante', candidatoCentralApi().getDadosSegurancaPublica, lerComprovanteVinculo),
  );
  const atualizarMensalidade = useLeitura(
    daInscricao(undefined, candidatoCentralApi().getDadosMensalidade, lerMensalidade),
  );
  // An answer without an entry '0' leaves novoAluno undefined, so flCandidatoVirouAluno is false;
  // an entry whose nrAluno is null still makes it true.
  const atualizarAluno = useLeitura({
    pedir: () => candidatoCentralApi().getCandidatoVirouAluno(cdCandidato),
    aplicar: data => setNovoAluno(data?.['0']),
    marcar: marcar('aluno'),
  });
  const atualizarCampanhas = useLeitura({
    pedir: buscarCampanhasAtivas,
    // Otherwise the open steps would no longer offer the free first month once the last campaign ends.
    aplicar: (novas = []) => setCampanhas(antes => (novas.length ? novas : (antes ?? []))),
    marcar: marcar('campanhas'),
  });

  // The student and campaign reads run alongside, while the others go one after another, and a
  // superseded run ends at the next check. The returned promise settles before the monthly fee is
  // read, so flFetching, not the promise, tells when a load is over.
  const ler = async (isUnseen: boolean) => {
    const isLatest = take();
    void atualizarAluno(isLatest, isUnseen);
    void atualizarCampanhas(isLatest, isUnseen);
    const leituras = [atualizarVestibular, atualizarAproveitamento, atualizarSelfie];
    if (flSegurancaPublica) leituras.push(atualizarComprovante);
    for (const leitura of leituras) {
      await leitura(isLatest, isUnseen);
      if (!isLatest()) return;
    }
    setTimeout(async () => {
      if (isLatest()) await atualizarMensalidade(isLatest, isUnseen);
      if (isLatest()) setFlFetching(false);
    }, ESPERA_DA_MENSALIDADE);
  };
  const abrir = useEffectEvent(() => void ler(false));
  useEffect(() => abrir(), []);

  const fetchAll = () => {
    setFlFetching(true);
    setFalhas({});
    return ler(false);
  };

  return {
    flFetching,
    flPossuiErro: tiramAsEtapas(falhas, lida, campanhas),
    novoAluno,
    timeline: etapasDaInscricao(inscricao, {...lida, flCandidatoVirouAluno: !!novoAluno}, campanhas),
    fetchAll,
    /** Replaces a visible load that is still running, and is then visible, too. */
    refresh: () => ler(!flFetching),
    // Reads just the exam and doesn't call take, so a run of ler in progress carries on.
    onAtualizarDadosVestibular: () => atualizarVestibular(undefined, !flFetching),
    onEnviado: (passo: PassoFeito) => acrescentar(ditoAoCandidato.contar(passo, cdCandidato)),
    onAlterarAproveitamento: (flAproveitamento: boolean) =>
      acrescentar({
        flAproveitamento,
        flPedindoAproveitamento: flAproveitamento,
        flAguardandoAproveitamento: flAproveitamento,
      }),
  };
}
