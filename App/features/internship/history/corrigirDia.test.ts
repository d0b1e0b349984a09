/*
 * Checks the body built for a correction, both from a full day and from a nearly empty one, and
 * the rule that decides whether an end time lies before its start. The form values come from
 * `correcaoDe`, so the first table covers that function together with `corpoDaCorrecao`.
 */
import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {corpoDaCorrecao, correcaoDe, terminaAntesDeComecar} from './corrigirDia';

const obrigatorio: EstagioAluno = {nrContrato: 7, cdRa: '1-2', cdDisciplina: 'EST'};
const remunerado: EstagioAluno = {nrContrato: 8, cdRa: '9-9', cdDisciplina: ''};
/**
 * `cdToken` is filled on purpose: the expected body has no such key, so the first case fails if
 * the stored token ever gets through.
 */
const completo: FrequenciaEstagio = {
  idEstagioFrequenciaAluno: 301,
  dtFrequencia: '10/03/2026 08:00',
  hrInicio: '08:00',
  hrFim: '12:00',
  dsAtividade: 'Aulas',
  distanciaMetros: 42.5,
  tpLocalizacao: 'OUTRO_LUGAR',
  lat: '-23.4',
  lon: '-51.9',
  cdToken: 'SEGREDO',
};

// The bodies are built while the table is evaluated, before a test runs. In the second case a
// distance of 0 becomes null, while `lat` is still passed on unchanged beside the null
// `dsLatitude`.
test.each([
  [
    'a whole day of a mandatory internship',
    corpoDaCorrecao(obrigatorio, completo, {...correcaoDe(completo), horaFim: '11:30', token: 'ABC'}),
    {
      idEstagioFrequenciaAluno: 301,
      dtFrequencia: '10/03/2026 08:00',
      dsAtividade: 'Aulas',
      lat: '-23.4',
      lon: '-51.9',
      cdRa: '1-2',
      nrContrato: 7,
      tipoEstagio: 'ESTAGIO_OBRIGATORIO',
      distanciaMetros: 42.5,
      dsLatitude: '-23.4',
      dsLongitude: '-51.9',
      tpLocalizacao: 'OUTRO_LUGAR',
      horarioAlteradoPeloAluno: true,
      hrInicio: '08:00',
      hrFim: '11:30',
      dsAtividadesRealizadas: 'Aulas',
      token: 'ABC',
    },
  ],
  [
    'a day of a paid one without position, times and activities',
    corpoDaCorrecao(
      remunerado,
      {idEstagioFrequenciaAluno: 5, distanciaMetros: 0, lat: ''},
      correcaoDe({idEstagioFrequenciaAluno: 5}),
    ),
    {
      idEstagioFrequenciaAluno: 5,
      lat: '',
      cdRa: '9-9',
      nrContrato: 8,
      tipoEstagio: 'ESTAGIO_REMUNERADO',
      distanciaMetros: null,
      dsLatitude: null,
      dsLongitude: null,
      tpLocalizacao: 'ENDERECO_PADRAO',
      horarioAlteradoPeloAluno: true,
      hrInicio: null,
      hrFim: null,
      dsAtividadesRealizadas: null,
      token: null,
    },
  ],
])('what corrects %s', (_, corpo, esperado) => expect(corpo).toEqual(esperado));

// Equal times are accepted. "25:70" sorts after "08:00" as text, so without the check of the
// format the last row would give true.
test.each([
  ['08:00', '07:59', true],
  ['08:00', '08:00', false],
  ['08:00', '', false],
  ['25:70', '08:00', false],
])('from %s to %s ends before it begins: %s', (horaInicio, horaFim, esperado) => {
  expect(terminaAntesDeComecar({horaInicio, horaFim, dsAtividades: '', token: ''})).toBe(esperado);
});
