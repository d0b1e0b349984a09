import type {Codigo} from '../../api/types';
import {eventosDaTela} from '../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroScreen');
const tipoConteudo = 'FINANCEIRO';
type Valor = Codigo | null | undefined;

/** Usage events of the list of charges and of the sheets that open from it. */
export const financeiroLog = {
  useAcessoTela,
  entrouNoDetalhe: (boleto: Valor) =>
    void registrar('ENTROU NO DETALHE', {tipoConteudo, conteudo: boleto, itemTela: 'ITEM DA LISTA'}),
  saiuDoDetalhe: (boleto: Valor) => void registrar('SAIU DO DETALHE', {tipoConteudo, conteudo: boleto}),
  copiouLinhaDigitavel: (boleto: Valor, digitos: string) =>
    void registrar('COPIOU LINHA DIGITÁVEL', {
      tipoConteudo,
      itemTela: String(boleto ?? ''),
      conteudo: digitos,
    }),
  baixouPdf: (dsUrl?: string) =>
    void registrar('BAIXOU PDF BOLETO', {tipoConteudo, itemTela: 'BOTÃO BAIXAR BOLETO', conteudo: dsUrl}),
  clicouNoPix: () => void registrar('CLICOU', {tipoConteudo, itemTela: 'BOTÃO PAGAR COM PIX'}),
  clicouCopiarCodigoPix: (codigo: string) =>
    void registrar('CLICOU', {tipoConteudo, itemTela: 'BOTÃO COPIAR CODIGO PIX', conteudo: codigo}),
  clicouCompartilharCodigoPix: (codigo: string) =>
    void registrar('CLICOU', {tipoConteudo, itemTela: 'BOTÃO COMPARTILHAR CODIGO PIX', conteudo: codigo}),
  clicouCartao: (boleto: Valor, itemTela: string) =>
    void registrar('CLICOU', {tipoConteudo, itemTela, conteudo: boleto}),
};
