/*
 * Loads what the online exam needs: it validates the attempt, reads its schedule and then fetches
 * the formulas, the materials and the questions. `carga` leads, and starts the other loads once
 * the schedule shows that the attempt isn't over. A refusal is an answered load that carries a
 * text, while a failure is a load without data; `dsMensagemErro` brings the two together for the
 * screen.
 */
import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {atMost} from '@/core/basics/atMost';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {lerValidacao} from './lerValidacao';
import {
  type Contagem,
  isEmAndamento,
  isEncerrada,
  isSimulado,
  type Leitura,
  segundosDe,
} from './relogioDaProva';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';

/** `tolerancia` counts down the time in which the student must start. */
type Carregada = {tolerancia: Contagem; dsRecusa?: undefined} | {tolerancia?: undefined; dsRecusa: string};

const ESPERA_PELOS_MATERIAIS = 5000;

/**
 * `ok` is true although the exam is refused, so the student reads this text and not the general
 * one for a failed load.
 */
const recusada = (dsRecusa: string) => ({ok: true as const, data: {dsRecusa}});
const deOutro = recusada('Esta avaliação não está vinculada ao seu usuário.');

/**
 * Sorts a copy, because `sort` would reorder the server's answer in place.
 */
const porOrdem = (itens: readonly ItemQuestionarioAluno[]) =>
  [...itens].sort((a, b) => a.nrOrdem - b.nrOrdem);

/**
 * A missing or unreadable tolerance is NaN, which becomes 0 here, so the countdown shows no time
 * left.
 */
const toleranciaDe = ({info, lidaEm}: Leitura): Contagem => ({
  segundos: segundosDe(info.nrTolerancia) || 0,
  desde: lidaEm,
});

export function useCargaDaProva(
  idQuestionarioAluno: Codigo,
  leitura: Leitura | undefined,
  ler: (idQuestionarioAluno: Codigo) => Promise<Leitura | undefined>,
) {
  const service = useQuestionarioAlunoService();
  const formulas = useLoad(service.buscarFormulas, {manual: true});
  const materiais = useLoad(service.buscarInfoMaterial, {manual: true});
  const itens = useLoad(
    async (): Promise<LoadAnswer<ItemQuestionarioAluno[]>> => {
      const resposta = await service.infoItemQuestionarioAluno(idQuestionarioAluno);
      // An answer without a list counts as a failure, even with an ok status.
      return resposta.ok && resposta.data ? {...resposta, data: porOrdem(resposta.data)} : {ok: false};
    },
    {manual: true},
  );

  const carga = useLoad(
    async (flNovaTentativa: boolean): Promise<LoadAnswer<Carregada>> => {
      // Without an id no request is sent.
      if (!idQuestionarioAluno) return deOutro;
      const validando = service.validarQuestionarioAluno(idQuestionarioAluno);
      // The countdown is up to date sooner if the schedule is read while the server still checks the attempt.
      const relendo = leitura && !flNovaTentativa ? ler(idQuestionarioAluno) : undefined;
      const {flRecusada, hasFailed, idValidado} = lerValidacao(await validando);
      if (flRecusada) return deOutro;
      // An uncertain validation stops the load only if no reading is under way; otherwise the
      // schedule decides whether it goes on.
      if (hasFailed && !relendo) return {ok: false};
      const flDoSimulado = flNovaTentativa && isSimulado(leitura?.info);
      const lida = await (relendo ?? ler((flDoSimulado && idValidado) || idQuestionarioAluno));
      if (!lida) return {ok: false};
      // Checked before the fetches below, so an attempt that is over loads nothing more.
      if (isEncerrada(lida)) return recusada('Avaliação já finalizada!');
      void formulas.fetch(lida.info.idQuestionario);
      // Only the materials may hold up the load, and only before the exam runs. The formulas and
      // questions arrive on their own, and `flListando` tells whether the questions are still on
      // their way.
      const materiaisLidos = materiais.fetch(lida.info.idQuestionario);
      void itens.fetch();
      // Materials that arrive later would push the checkbox below them away under the student's finger.
      if (!isEmAndamento(lida.info)) await atMost(ESPERA_PELOS_MATERIAIS, materiaisLidos);
      return {ok: true, data: {tolerancia: toleranciaDe(lida)}};
    },
    {manual: true},
  );

  const {tolerancia, dsRecusa} = carga.data ?? {};
  const failureText = carga.hasFailed ? 'Não foi possível carregar as informações do agendamento.' : dsRecusa;
  // If a reload fails, the exam stays on the screen with its earlier data.
  const dsMensagemErro = tolerancia || carga.flFetching ? undefined : failureText;
  // `flFetching` is false as soon as there is a tolerance or a message, so a reload in the
  // background doesn't take the exam off the screen.
  return {
    flFetching: !tolerancia && !dsMensagemErro,
    dsMensagemErro,
    tolerancia,
    materiais: materiais.data,
    formulas: formulas.data,
    itens: itens.data,
    flListando: itens.flFetching,
    listar: itens.fetch,
    carregar: carga.fetch,
  };
}
