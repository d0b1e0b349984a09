/*
 * Serves the contract and takes its signature. The `marelva` flag of the stored contract decides
 * both whether a PDF is part of the answer and which of the two signing endpoints accepts it.
 */
import type {ContratoNew} from '../../App/api/ava/servicosTypes.ts';
import type {DadosCadastrais} from '../../App/api/main/lyceum/cadastroTypes.ts';
import {answer, type Answers, type Handler} from '../call.ts';
import {pdf} from '../documents.ts';
import {dadosCadastrais} from '../main/account/registration.ts';
import {assinar, assinaturaExterna} from '../main/contracts/contract.ts';
import {state} from '../state.ts';

/** With `marelva` the answer contains the contract as a PDF. The app downloads others from a web page. */
export const contratoAssinatura = state<ContratoNew>('contratoAssinatura', ({world}) => ({
  marelva: true,
  id_contrato: world.nextId(),
}));

/**
 * A contract of the other kind gets 400 and stays unsigned; a missing flag counts as false.
 */
const assinarEm =
  (marelva: boolean): Handler<string> =>
  call =>
    Boolean(call.of(contratoAssinatura).marelva) === marelva
      ? assinar(call)
      : answer(400, {message: 'O contrato é de outro sistema'});

export default {
  getContratoNew: ({of, aluno: {pessoa}}) => {
    const contrato = of(contratoAssinatura);
    if (!contrato.marelva) return contrato;
    const documento = pdf('Contrato de prestação de serviços', pessoa.nome).toString('base64');
    // The content has a blank before and a line break after it, so a reader must trim it. A
    // `base64` in the stored contract would replace the generated one.
    return {base64: ` data:application/pdf;base64,${documento}\n`, ...contrato};
  },
  postContratoBry: assinarEm(false),
  postContratoBryNew: assinarEm(true),
  consultaContratoAssinado: assinaturaExterna,
  postDadosCadastrais: ({set, body}) =>
    set(dadosCadastrais, {...body<DadosCadastrais>(), campo_para_atualizar: null}),
} satisfies Answers<'AvaApi'>;
