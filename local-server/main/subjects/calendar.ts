/*
 * Serves three calendar tabs, each as a page of events and as a total. `pagina` and `quantidade`
 * take a tab and return its handler; both read through `eventos`, so pages and totals rest on the
 * same list, which is empty for the course `SEM_CONTEUDO`.
 */
import type {EventoCalendario} from '../../../App/api/main/ensino/calendario.ts';
import type {Answers, Call} from '../../call.ts';
import {state} from '../../state.ts';
import {SEM_CONTEUDO} from './subjects.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const evento = (
  tipo: string,
  subTipo: string,
  alerta: string,
  dhInicial: number,
  dhFinal: number,
): EventoCalendario => ({
  dsPlanoDeEstudoTipoEvento: tipo,
  dsPlanoDeEstudoSubTipoEvento: subTipo,
  dsPlanoDeEstudoTipoAlerta: alerta,
  dhInicial,
  dhFinal,
});

/**
 * The times are set from the clock when the state is built. The upcoming tab has 25 events one day
 * apart: SEMANA 1 began a day ago and ends in four days, and SEMANA 25 begins in 23 days.
 */
export const eventosDoCalendario = state<Record<'hoje' | 'proximos' | 'encerrados', EventoCalendario[]>>(
  'eventosDoCalendario',
  ({world}) => {
    const now = world.now();
    return {
      hoje: [
        evento('Aula', 'AULA CONCEITUAL 3', 'Ao vivo', now - HOUR, now + HOUR),
        evento('Atividade', 'ESTUDO DE CASO', 'ATIVIDADE', now - 2 * DAY, now + 2 * HOUR),
      ],
      proximos: Array.from({length: 25}, (_, index) =>
        evento(
          'Atividade',
          `SEMANA ${index + 1}`,
          'Entrega',
          now + (index - 1) * DAY,
          now + (index + 4) * DAY,
        ),
      ),
      encerrados: [evento('Prova', 'PROVA BIMESTRAL', 'Disponível', now - 9 * DAY, now - 2 * DAY)],
    };
  },
);

type Aba = 'hoje' | 'proximos' | 'encerrados';
const eventos = (aba: Aba, {of, params}: Call) =>
  params.shortname === SEM_CONTEUDO ? [] : of(eventosDoCalendario)[aba];
/**
 * Pages count from 0. With a size of 10, page 2 takes positions 20 to 29 and so gets the last five
 * of 25 events; a page past the end is empty.
 */
const pagina = (aba: Aba) => (call: Call) => {
  const [size, page] = [Number(call.params.pageSize), Number(call.params.page)];
  return eventos(aba, call).slice(page * size, (page + 1) * size);
};
const quantidade = (aba: Aba) => (call: Call) => eventos(aba, call).length;

export default {
  listarCalendarioHoje: pagina('hoje'),
  listarCalendarioProximos: pagina('proximos'),
  listarCalendarioEncerrados: pagina('encerrados'),
  countCalendarioHoje: quantidade('hoje'),
  countCalendarioProximos: quantidade('proximos'),
  countCalendarioEncerrados: quantidade('encerrados'),
} satisfies Answers<'MainApi'>;
