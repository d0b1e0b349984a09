/*
 * Keeps the attendance days of internships. A day is started and later corrected through
 * postFrequenciaEstagio, closed through postFinalizarEstagio, and added up in getEvolucaoEstagio.
 * The days of all students share one list; diasDo picks those of one student and contract and
 * hands out the stored objects, so the handlers change the list through them.
 */
import type {
  EnvioFrequenciaEstagio,
  FrequenciaEstagio,
  RespostaFrequencia,
} from '../../App/api/gateway/frequenciaTypes.ts';
import type {Codigo} from '../../App/api/types.ts';
import {answer, type Answers} from '../call.ts';
import {sharedState} from '../state.ts';
import type {World} from '../world.ts';
import {signedIn} from './attendance.ts';

/**
 * Adds the owner and the contract to a day, since FrequenciaEstagio is what the app gets and the
 * list mixes students.
 */
interface DiaDeEstagio {
  cdRa: string;
  nrContrato: Codigo;
  frequencia: FrequenciaEstagio;
}

const DAY = 86_400_000;
/**
 * The total against which getEvolucaoEstagio works out the remaining hours.
 */
const HORAS_DO_ESTAGIO = 100;
/** Metres between phone and workplace up to which a day is approved without a review. */
const LIMITE = 500;
/**
 * Hours from 00 to 23 and minutes from 00 to 59, two digits each: 07:40 passes, 7:40 and 24:00 do
 * not.
 */
const HORA = /^([01]\d|2[0-3]):[0-5]\d$/;

const tokenDoEstagio = sharedState<string>('tokenDoEstagio', () => 'ESTAGIO26');

/**
 * The function uses agora, a const that is set further down, so it must not run before the module
 * has finished loading.
 */
export const diasDeEstagio = sharedState<DiaDeEstagio[]>('diasDeEstagio', world => {
  // Builds a finished, approved day of four hours, diasAtras days before the world's clock; dados
  // comes last and overrides the defaults.
  const dia = (
    idEstagioFrequenciaAluno: number,
    diasAtras: number,
    dados: Partial<FrequenciaEstagio>,
  ): DiaDeEstagio => ({
    cdRa: '473456-1',
    nrContrato: 50102,
    frequencia: {
      idEstagioFrequenciaAluno,
      dtFrequencia: `${agora(world.now() - diasAtras * DAY).slice(0, 10)} 08:00`,
      hrInicio: '08:00',
      hrFim: '12:00',
      finalizado: true,
      dsStatus: 'aprovado',
      nmPreceptor: 'Helena Duarte',
      dsAtividade: 'Acompanhamento das aulas do 6º ano.',
      flTemHistoricoAlteracoes: false,
      distanciaMetros: 42.5,
      tpLocalizacao: 'ENDERECO_PADRAO',
      lat: '-23.4207',
      lon: '-51.9331',
      cdToken: 'ESTAGIO26',
      ...dados,
    },
  });
  // The cases are a plain day, an absence without an end, a day under review 3120 metres away, a
  // day already corrected, and a text with < and &.
  return [
    dia(301, 9, {}),
    dia(302, 8, {dsStatus: 'Ausente', hrFim: null, dsAtividade: null, finalizado: false}),
    dia(303, 7, {dsStatus: 'análise', tpLocalizacao: 'OUTRO_LUGAR', distanciaMetros: 3120}),
    dia(304, 6, {flTemHistoricoAlteracoes: true, hrInicio: '07:40'}),
    dia(305, 2, {dsAtividade: 'Correção de provas: notas <5 & recuperação.'}),
  ];
});

/** As "dd/MM/yyyy HH:mm". */
const agora = (now: number) =>
  new Date(now)
    .toLocaleString('pt-BR', {timeZone: 'America/Sao_Paulo', dateStyle: 'short', timeStyle: 'short'})
    .replace(',', '');

/**
 * The contract is compared as text because it is the number 50102 in the list but a text in a
 * query. The result holds the stored objects, not copies: changing one changes the shared list.
 */
const diasDo = (dias: DiaDeEstagio[], cdRa: unknown, nrContrato: unknown) =>
  dias
    .filter(dia => dia.cdRa === cdRa && String(dia.nrContrato) === String(nrContrato))
    .map(({frequencia}) => frequencia);

/**
 * Minutes since midnight: "07:40" gives 7 * 60 + 40 = 460.
 */
const minutos = (hora = '') => Number(hora.slice(0, 2)) * 60 + Number(hora.slice(3));
/**
 * A day that is unfinished or lacks a time counts as 0 hours. From 07:40 to 12:00 it is (720 -
 * 460) / 60, about 4.33. dsStatus plays no part, so a day under review counts as well.
 */
const horasDe = ({finalizado, hrInicio, hrFim}: FrequenciaEstagio) =>
  finalizado && hrInicio && hrFim ? (minutos(hrFim) - minutos(hrInicio)) / 60 : 0;

const recusar = (message: string) => answer(400, {message});

/**
 * Opens today's day with no end time; postFinalizarEstagio fills that in. One student can have one
 * day per date and contract.
 */
function iniciar(world: World, dias: DiaDeEstagio[], envio: EnvioFrequenciaEstagio) {
  const dtFrequencia = agora(world.now());
  const {cdRa, nrContrato, tpLocalizacao, distanciaMetros} = envio;
  // The first ten characters are the date in São Paulo, not in UTC: 01:00 UTC on the 10th is still
  // the 9th there.
  const flHoje = diasDo(dias, cdRa, nrContrato).some(
    dia => dia.dtFrequencia?.slice(0, 10) === dtFrequencia.slice(0, 10),
  );
  if (flHoje) return recusar('Já existe uma frequência para hoje');
  // A missing distance counts as infinitely far, so the day goes to review. At the usual address,
  // 500 metres is still approved and 501 is not.
  const flNoLocal = tpLocalizacao === 'ENDERECO_PADRAO' && (distanciaMetros ?? Infinity) <= LIMITE;
  dias.push({
    cdRa,
    nrContrato,
    frequencia: {
      idEstagioFrequenciaAluno: world.nextId(),
      dtFrequencia,
      hrInicio: envio.hrInicio,
      hrFim: null,
      finalizado: false,
      dsStatus: flNoLocal ? 'aprovado' : 'análise',
      nmPreceptor: 'Helena Duarte',
      dsAtividade: null,
      flTemHistoricoAlteracoes: false,
      distanciaMetros,
      tpLocalizacao,
      lat: envio.dsLatitude,
      lon: envio.dsLongitude,
      cdToken: envio.token,
    },
  });
  return answer(200);
}

/**
 * Changes a stored day once. The flag set here makes a second correction fail, and the status goes
 * back to review even if the day had been approved.
 */
function corrigir(frequencia: FrequenciaEstagio, envio: EnvioFrequenciaEstagio) {
  const {hrInicio, hrFim} = envio;
  if (frequencia.flTemHistoricoAlteracoes) return recusar('Esta frequência já foi alterada');
  // A missing time passes, since a day that is still open has no end to send.
  if ([hrInicio, hrFim].some(hora => hora && !HORA.test(hora))) return recusar('Horário inválido');
  // Object.assign also copies undefined, so a field left out of the request clears the stored one.
  // finalizado is not touched.
  Object.assign(frequencia, {
    hrInicio,
    hrFim,
    dsAtividade: envio.dsAtividadesRealizadas,
    lat: envio.dsLatitude,
    lon: envio.dsLongitude,
    distanciaMetros: envio.distanciaMetros,
    tpLocalizacao: envio.tpLocalizacao,
    flTemHistoricoAlteracoes: true,
    dsStatus: 'análise',
  });
  return answer(200);
}

export default {
  getFrequenciaDoAluno: signedIn(({shared, query}) => {
    const dias = diasDo(shared(diasDeEstagio), query.get('cdRa'), query.get('nrContrato'));
    // Matches the start of "dd/MM/yyyy HH:mm", so a date alone finds the day whatever its time.
    // Without dtFrequencia in the query, the days that have a date all match.
    return dias.filter(({dtFrequencia}) => dtFrequencia?.startsWith(query.get('dtFrequencia') ?? ''));
  }),

  postFrequenciaEstagio: signedIn<RespostaFrequencia>(({world, shared, body}) => {
    const envio = body<EnvioFrequenciaEstagio>();
    const dias = shared(diasDeEstagio);
    // A null number means that a new day starts; otherwise the number names the day to correct.
    if (envio.idEstagioFrequenciaAluno === null) {
      // The token is compared for mandatory internships only; other kinds start without one.
      const flToken = envio.tipoEstagio !== 'ESTAGIO_OBRIGATORIO' || envio.token === shared(tokenDoEstagio);
      return flToken ? iniciar(world, dias, envio) : recusar('Token inválido');
    }
    const dia = diasDo(dias, envio.cdRa, envio.nrContrato).find(
      ({idEstagioFrequenciaAluno}) => idEstagioFrequenciaAluno === envio.idEstagioFrequenciaAluno,
    );
    return dia ? corrigir(dia, envio) : recusar('Frequência não encontrada');
  }),

  postFinalizarEstagio: signedIn<RespostaFrequencia>(({shared, body}) => {
    const envio = body<EnvioFrequenciaEstagio>();
    const dia = diasDo(shared(diasDeEstagio), envio.cdRa, envio.nrContrato).find(
      ({idEstagioFrequenciaAluno}) => idEstagioFrequenciaAluno === envio.idEstagioFrequenciaAluno,
    );
    if (!dia) return recusar('Frequência não encontrada');
    // Refusing a second finish keeps the first end time and activity text.
    if (dia.finalizado) return recusar('Esta frequência já foi finalizada');
    if (envio.tipoEstagio === 'ESTAGIO_OBRIGATORIO' && envio.token !== shared(tokenDoEstagio))
      return recusar('Token inválido');
    // dsStatus stays as iniciar or corrigir left it; finishing only makes the hours count.
    Object.assign(dia, {hrFim: envio.hrFim, dsAtividade: envio.dsAtividadesRealizadas, finalizado: true});
    return answer(200);
  }),

  getEvolucaoEstagio: signedIn(({shared, query}) => {
    const dias = diasDo(shared(diasDeEstagio), query.get('cdRa'), query.get('nrContrato'));
    // The five initial days give 4 + 0 + 4 + 4.33 + 4, about 16.33 hours, which leaves about
    // 83.67.
    const nrHorasCumpridas = dias.reduce((horas, dia) => horas + horasDe(dia), 0);
    // The total is a text while the other two are numbers. The remainder turns negative once more
    // than 100 hours are done.
    return {
      nrTotalHoras: String(HORAS_DO_ESTAGIO),
      nrHorasCumpridas,
      nrTotalRestante: HORAS_DO_ESTAGIO - nrHorasCumpridas,
    };
  }),
} satisfies Answers<'GatewayApi'>;
