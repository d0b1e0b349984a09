import {Colors} from '../../../theme/Colors';
import {getCorTitulo, isBloqueada} from './corDaEtapa';
import {etapasDaInscricao} from './etapasDaInscricao';
import type {EtapaTimelineCaptacao} from './EtapaTimelineCaptacao';
import {
  lerAproveitamento,
  lerComprovanteVinculo,
  lerMensalidade,
  lerSelfie,
  lerVestibular,
} from './lerSituacao';
import type {SituacaoLida} from './SituacaoLida';

const ADM = {cdCurso: 'EGRAD_ADM'};
const SEP = {cdCurso: 'EGRAD_SEP'};

/** Title colour, icon with its colour, and the lock. */
const ASPECTOS: Record<string, [cdCor: string, icone: string, cor: string, flBloqueada: boolean]> = {
  done: [Colors.white, 'check-circle-outline', Colors.malachite, false],
  claimed: [Colors.white, 'check-circle-outline', Colors.malachite50, false],
  unmarked: [Colors.white, 'check-circle-outline', Colors.transparent, false],
  current: [Colors.amber, 'alert-circle-outline', Colors.amber, false],
  rejected: [Colors.amber, 'alert-circle-outline', Colors.bloodOrange, false],
  locked: [Colors.amber50, 'alert-circle-outline', Colors.amber50, true],
};

function aspecto(etapa: EtapaTimelineCaptacao): string {
  const {cdCor, icone} = getCorTitulo(etapa);
  const visto = JSON.stringify([cdCor, icone.name, icone.color, isBloqueada(etapa)]);
  return Object.keys(ASPECTOS).find(nome => JSON.stringify(ASPECTOS[nome]) === visto) ?? visto;
}

const linha = <T extends object>(registro: T) => ({'0': registro, numRows: 1});
const vestibular = (flVestibular: unknown, flAprovado: unknown, {cdCurso} = ADM) =>
  lerVestibular(linha({flVestibular, flAprovado}) as never, cdCurso === 'EGRAD_SEP');
const aproveitamento = (situacao: string) => lerAproveitamento(linha({situacao}));
const selfie = (stAnalise: string) => lerSelfie(linha({stAnalise}));
const comprovante = (stAnalise: string) => lerComprovanteVinculo(linha({stAnalise}));
const paga = lerMensalidade({numRows: 1});
const querendo: SituacaoLida = {
  flAproveitamento: true,
  flPedindoAproveitamento: true,
  flAguardandoAproveitamento: true,
};
const feito = vestibular('1', '1');
const feitoSep = vestibular('1', '1', SEP);

test.each<[situation: string, curso: typeof ADM, lidas: SituacaoLida[], vistas: string]>([
  ['nothing is known yet', ADM, [], 'VEST done, APROV done, PGTO current, ALUNO_MAT locked'],
  [
    'the exam is to be taken',
    ADM,
    [vestibular('1', '0')],
    'VEST current, APROV locked, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the exam is to be taken, public security',
    SEP,
    [vestibular('0', '0', SEP), lerComprovanteVinculo({numRows: 0})],
    'VEST current, COMP_VINC locked, APROV locked, PGTO locked, ALUNO_MAT locked',
  ],
  ['the exam is behind', ADM, [feito], 'VEST done, APROV done, PGTO current, ALUNO_MAT locked'],
  [
    'credit transfer is wanted',
    ADM,
    [feito, querendo],
    'VEST done, APROV current, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'credit transfer is wanted before anything is known of the exam',
    ADM,
    [querendo],
    'VEST unmarked, APROV current, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the request is under analysis',
    ADM,
    [feito, aproveitamento('ABERTO')],
    'VEST done, APROV current, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the request was refused',
    ADM,
    [feito, aproveitamento('INDEFERIDO')],
    'VEST done, APROV rejected, PGTO current, ALUNO_MAT locked',
  ],
  [
    'the request was granted',
    ADM,
    [feito, aproveitamento('DEFERIDO')],
    'VEST done, APROV done, PGTO current, ALUNO_MAT locked',
  ],
  [
    'the request was granted while the screen was open',
    ADM,
    [feito, querendo, aproveitamento('ABERTO'), aproveitamento('DEFERIDO')],
    'VEST done, APROV done, PGTO locked, ALUNO_MAT locked',
  ],
  ['the first fee is paid', ADM, [feito, paga], 'VEST done, APROV done, PGTO done, ALUNO_MAT current'],
  [
    'no proof of employment was sent',
    SEP,
    [feitoSep, lerComprovanteVinculo({numRows: 0})],
    'VEST done, COMP_VINC current, APROV locked, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the proof is under analysis',
    SEP,
    [feitoSep, comprovante('AGUARDANDO ANALISE')],
    'VEST done, COMP_VINC current, APROV locked, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the proof was refused',
    SEP,
    [feitoSep, comprovante('INDEFERIDO')],
    'VEST done, COMP_VINC rejected, APROV locked, PGTO locked, ALUNO_MAT locked',
  ],
  [
    'the proof was accepted',
    SEP,
    [feitoSep, comprovante('DEFERIDO')],
    'VEST done, COMP_VINC done, APROV done, PGTO current, ALUNO_MAT locked',
  ],
  [
    'a selfie is under analysis',
    ADM,
    [feito, selfie('AGUARDANDO ANALISE')],
    'VEST done, APROV done, PGTO done, ALUNO_MAT current',
  ],
  [
    'a selfie was accepted',
    ADM,
    [feito, selfie('DEFERIDO')],
    'VEST done, APROV done, PGTO done, ALUNO_MAT current',
  ],
  [
    'a selfie was accepted before the exam is passed',
    ADM,
    [vestibular('1', '0'), selfie('DEFERIDO')],
    'VEST current, APROV locked, PGTO claimed, ALUNO_MAT current',
  ],
  ['a course without an exam', {cdCurso: 'EPOS_MBA'}, [vestibular('0', '1')], 'PGTO current'],
  ['a course without an exam, paid', {cdCurso: 'ETEC_ADM'}, [vestibular('0', '1'), paga], 'PGTO done'],
])('what the applicant sees: %s', (_, curso, lidas, vistas) => {
  const [intro, ...etapas] = etapasDaInscricao(curso, Object.assign({}, ...lidas), []);
  const marcadas = intro.id === 'INTRO' ? etapas : [intro];
  expect(marcadas.map(etapa => `${etapa.id} ${aspecto(etapa)}`).join(', ')).toBe(vistas);
});

test.each([
  ['1', '0', ADM, true, false],
  ['1', '1', ADM, false, false],
  ['0', '1', ADM, false, true],
  ['0', '0', ADM, false, true],
  ['0', '0', SEP, true, false],
  [0, 1, SEP, false, true],
])('exam record %s, %s of %j', (flVestibular, flAprovado, curso, pendente, dispensado) => {
  expect(vestibular(flVestibular, flAprovado, curso)).toEqual({
    flVestibularPendente: pendente,
    flVestibularDispensado: dispensado,
    flVestibular: `${flVestibular}`,
  });
});

test.each([
  ['an exam without a verdict', lerVestibular(linha({flVestibular: '1', flAprovado: ''}), false)],
  ['no exam record', lerVestibular({numRows: 0}, false)],
  ['no credit transfer', lerAproveitamento({numRows: 0})],
  ['no selfie', lerSelfie({numRows: 0})],
  ['an empty answer', lerSelfie(undefined)],
])('%s changes nothing', (_, lida) => expect(lida).toEqual({}));

const TROTE = {dsCampanha: 'TROTE_DO_BEM'};
test.each([
  ['nobody knows yet', ADM, undefined, [false, false, '1ª Mensalidade']],
  ['no campaign', ADM, [], [true, false, '1ª Mensalidade']],
  ['the first one', ADM, [TROTE, {dsCampanha: 'OUTRA'}], [true, true, 'Campanha 1º mensalidade GRATUITA']],
  ['a later one', ADM, [{dsCampanha: 'OUTRA'}, TROTE], [true, false, '1ª Mensalidade']],
  ['a course without an exam', {cdCurso: 'EPRO_FOT'}, [TROTE], [true, false, '1ª Mensalidade']],
])('a free first fee: %s', (_, curso, campanhas, esperado) => {
  const etapa = etapasDaInscricao(curso, {}, campanhas).find(({id}) => id === 'PGTO');
  expect([etapa?.flCampanhasConsultadas, etapa?.flPrimeiraMensalidadeGratuita, etapa?.title]).toEqual(
    esperado,
  );
});
