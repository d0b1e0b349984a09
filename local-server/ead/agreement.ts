/*
 * Shows a student's overdue charges together with an agreement that is still to be paid, and
 * serves the page that leads to paying it. Both read the charges and agreements that a proposal
 * writes, so a new agreement shows up here without further steps. The offers themselves come from
 * `renegociacao`, which a proposal is checked against.
 */
import type {DadosRenegociacao} from '../../App/api/ead/acordoOnlineTypes.ts';
import {open, type Answers} from '../call.ts';
import {linkParaPagar} from '../central-pagamentos/payment.ts';
import {cobrancas} from '../main/finance/charges.ts';
import {html} from '../page.ts';
import {state} from '../state.ts';
import {acordos, acordosAPagar} from '../ava/agreements.ts';

/**
 * Starts without any action, and a proposal must name one that is listed here. So no agreement can
 * be made until this state is changed.
 */
export const renegociacao = state<DadosRenegociacao>('renegociacao', () => ({acoes: []}));

export default {
  dadosCobrancaAluno: call => {
    const {pessoa, conta} = call.aluno;
    const [aPagar] = acordosAPagar(call);
    // Negative means overdue. A charge without `expiraEm` counts as 0 and is left out.
    const vencidas = call.of(cobrancas).filter(({expiraEm}) => (expiraEm ?? 0) < 0);
    // Settled takes three things: an agreement was made, none is left to pay and no charge is
    // overdue. A student who never owed anything has no agreement and so is not "settled".
    const flQuitado = call.of(acordos).length > 0 && !aPagar && !vencidas.length;
    // The order of the spreads matters: the stored offers replace computed fields of the same
    // name, and for a settled student the empty `contemplacoes` replaces the stored ones. In the
    // charges `valor` already contains the extra costs: 110 with 10 of them is shown as original
    // 100, fine 10 and total 110.
    return {
      aluno: {email: pessoa.email, ra: conta.cdUsuario, nome: pessoa.nome},
      boletos: vencidas.map(({cobranca, mes, ano, dataVencimento, valor, totalEncargos}) => ({
        cobranca,
        mes,
        ano,
        dt_vencimento: dataVencimento,
        vl_original: (valor ?? 0) - (totalEncargos ?? 0),
        vl_bolsa: 0,
        vl_juros: 0,
        vl_multa: totalEncargos ?? 0,
        vl_total: valor,
        descricoes: [`Mensalidade ${mes}/${ano}`],
      })),
      atendimento_boleto_a_pagar: {has: Boolean(aPagar), id: aPagar?.id},
      ...call.of(renegociacao),
      // Offers no new agreement.
      ...(flQuitado ? {contemplacoes: {}} : {}),
    };
  },
  gerarBoleto: open(({world, of, params}) => {
    // The page is opened without a student's token, so there is no owner to start from. The
    // agreements of all accounts are searched, and each is copied with its account, which the link
    // for paying needs.
    const acordo = world.pessoas
      .flatMap(({contas}) => contas)
      .flatMap(({cdUsuario: aluno}) => acordosAPagar({of}, aluno).map(acordo => ({...acordo, aluno})))
      .find(({cod_inscrito}) => cod_inscrito === params.codInscrito);
    // Both outcomes are pages, because a person reads them in a browser.
    return acordo
      ? html(
          200,
          'Boleto do acordo',
          `Acordo: ${acordo.id}`,
          `Valor: ${acordo.valor}`,
          linkParaPagar(acordo.aluno, acordo.nosso_numero),
        )
      : html(404, 'Boleto não encontrado');
  }),
} satisfies Answers<'AcordoOnlineApi'>;
