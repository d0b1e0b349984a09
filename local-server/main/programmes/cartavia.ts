/*
 * Works out the periods for choosing between printed books and sponsored data, and records the
 * students' choices. `postEscolhaCartavia` accepts a choice only for the current period and puts
 * it at the head of the list, where `getUltimaEscolhaCartavia` reads it. Periods are shared state,
 * while choices and shipped books are kept in ordinary state.
 */
import type {
  HistoricoCartavia,
  LivroEnviado,
  PeriodoCartavia,
} from '../../../App/api/main/ambiente/cursoTypes.ts';
import type {NovaEscolhaCartavia} from '../../../App/api/main/acessoTypes.ts';
import {answer, type Answers} from '../../call.ts';
import {dayText} from '../../dayText.ts';
import {sharedState, state} from '../../state.ts';

/** A module lasts a quarter of a year. Those of each year have the numbers 51 to 54. */
export function moduloEm(now: number, quarters = 0) {
  const [year, month] = dayText(now).split('-').map(Number);
  // Counting quarters in one running number lets an offset cross the year. November 2026 is 2026 *
  // 4 + 3 = 8107; one quarter more is 8108, which gives year 2027 and module 51.
  const quarter = year * 4 + Math.floor((month - 1) / 3) + quarters;
  return {ano: Math.floor(quarter / 4), semestre: 51 + (quarter % 4)};
}

/** At this moment it is still the previous day in Manaus, which the app mustn't show there. */
const dia = (now: number, days: number) => `${dayText(now, days)}T00:00:00.000-03:00`;

/**
 * `quarters` picks the module, while `inicio` and `fim` are day offsets from now, independent of
 * where that quarter begins or ends.
 */
const janela = (now: number, quarters: number, inicio: number, fim: number): PeriodoCartavia => {
  const {ano, semestre} = moduloEm(now, quarters);
  return {nrAno: ano, nrSemestre: semestre, dtInicio: dia(now, inicio), dtFim: dia(now, fim)};
};

/** Periods in which students choose between printed books and digital ones with sponsored mobile data. */
export const janelasCartavia = sharedState<{
  /**
   * Null stands for no such period, and the handler then answers 404.
   */
  vigente: PeriodoCartavia | null;
  proxima: PeriodoCartavia | null;
}>('janelasCartavia', world => ({
  vigente: janela(world.now(), 0, -10, 20),
  proxima: janela(world.now(), 1, 80, 110),
}));

/**
 * Builds a choice for the module `quarters` away, taking 91 days per quarter. With -1 the id is
 * 501 and the period runs from 101 to 71 days ago.
 */
export function escolhaCartavia(now: number, quarters: number, flImpressao: boolean): HistoricoCartavia {
  const {ano, semestre} = moduloEm(now, quarters);
  const days = quarters * 91;
  return {
    id: 500 - quarters,
    ano,
    semestre,
    anoSemestre: ano * 100 + semestre,
    FL_IMPRESSAO: flImpressao ? '1' : '0',
    dsResposta: flImpressao ? 'Livro Impresso' : 'Internet Patrocinada',
    dtInicio: dia(now, days - 10),
    dtFim: dia(now, days + 20),
    dhInsert: `${dayText(now, days - 8)}T23:40:00-03:00`,
  };
}

/**
 * Newest first; whoever fills this list must keep that order, as the first entry counts as the
 * latest choice.
 */
export const escolhasCartavia = state<HistoricoCartavia[]>('escolhasCartavia', () => []);
export const livrosEnviados = state<LivroEnviado[]>('livrosEnviados', () => []);
/** ["1"] if the student's study centre takes no part in Cartavia, otherwise ["0"]. */
const grupoParceiro = state<string[]>('grupoParceiro', () => ['0']);
const situacaoAluno = state<string>('situacaoAluno', () => 'Ativo');
const semCartavia = sharedState<string[]>('cursosSemCartavia', () => ['EGRAD_GASTRO']);

const semJanela = () => answer(404, {message: 'Nenhum período encontrado'});

export default {
  buscarGrupo: ({of}) => of(grupoParceiro),
  buscaDadosCurso: ({shared, params}) => [{flCartavia: !shared(semCartavia).includes(params.cdCurso)}],
  getStatusAluno: ({of}) => ({situacaoAluno: of(situacaoAluno)}),
  getPeriodoCartavia: () => ({}),
  getControleInternetPatrocinada: () => ({flAtivo: true}),

  getPeriodoVigente: ({shared}) => shared(janelasCartavia).vigente ?? semJanela(),
  getProximoPeriodo: ({shared}) => shared(janelasCartavia).proxima ?? semJanela(),
  getUltimaEscolhaCartavia: ({of}) => {
    const [ultima] = of(escolhasCartavia);
    return ultima
      ? {anoSemestre: ultima.anoSemestre ?? undefined, flImpressao: ultima.FL_IMPRESSAO === '1'}
      : {};
  },
  postEscolhaCartavia: ({world, shared, of, body}) => {
    const {nmRegra, ano, semestre, flImpressao} = body<NovaEscolhaCartavia>();
    const {vigente} = shared(janelasCartavia);
    // With no current period `vigente?.nrAno` is undefined, so a numeric year differs from it and
    // gets the 400 before `vigente.nrSemestre` is read.
    if (nmRegra !== 'CARTAVIA' || ano !== vigente?.nrAno || semestre !== vigente.nrSemestre)
      return answer(400, {message: 'Escolha fora do período'});
    // The period's dates come from the builder, but the id and the time of the choice are replaced
    // with fresh ones.
    of(escolhasCartavia).unshift({
      ...escolhaCartavia(world.now(), 0, flImpressao),
      id: world.nextId(),
      dhInsert: new Date(world.now()).toISOString(),
    });
    return undefined;
  },
  // Year * 100 + module sorts by time as a plain number: 202554 comes before 202651. The requested
  // module itself is included, and without the parameter the limit is 0, so a normal choice isn't
  // listed.
  getCartaviaAcompanhamento: ({of, query}) =>
    of(escolhasCartavia).filter(({anoSemestre}) => Number(anoSemestre) <= Number(query.get('anoSemestre'))),
  getAcompanhamentoLivroFisico: ({of}) => of(livrosEnviados),
} satisfies Answers<'MainApi'>;
