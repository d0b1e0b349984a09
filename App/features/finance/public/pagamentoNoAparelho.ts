import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {dialog} from '@/core/platform/dialog';
import {keptForStudent} from '@/core/session/keptForStudent';
import {isSameId} from '@/core/texts/isSameId';

/** A payment may be noted under either number. */
export type TituloPago = Pick<Cobranca, 'boleto' | 'marelva'>;

interface Pagamento {
  /** The code of a NuPay payment, with which the bank can be asked about it. */
  code?: Codigo;
  /** How many payments may have succeeded: more than one if the student has decided to pay again. */
  quantos?: number;
}

const UM_DIA = 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<Pagamento>('pagamentos', 60 * UM_DIA);

/** Notes payments, because the university's lists show a charge as open for a while after it was paid. */
export async function pagamentoNoAparelho({boleto, marelva}: TituloPago) {
  const pagamentos = await doAluno();
  const ler = () =>
    [boleto, marelva].map(numero => (numero ? pagamentos.read(String(numero)) : undefined)).find(Boolean);
  const gravar = (code: Codigo | undefined, aMais: number): Promise<void> => {
    const {quantos = 1} = ler() ?? {quantos: 0};
    return quantos + aMais > 0
      ? pagamentos.keep(String(boleto), {code, quantos: quantos + aMais})
      : pagamentos.forget(String(boleto));
  };
  return {
    isAnotado: (): boolean => ler() !== undefined,
    isAnotadoHa: (milliseconds: number): boolean => Date.now() > (ler()?.at ?? Infinity) + milliseconds,
    /** Also that of a payment that is too old to count as running. */
    codigo: (): Codigo | undefined => ler()?.code,
    /** For a day at most, or a payment whose end the bank never reports would block NuPay for 60 days. */
    emCurso(): Pagamento | undefined {
      const {code, at = 0} = ler() ?? {};
      return code && Date.now() < at + UM_DIA ? {code} : undefined;
    },
    /** Without `code`, removes the stored one. */
    anotar: ({code}: Pick<Pagamento, 'code'> = {}): Promise<void> => gravar(code, ler() ? 0 : 1),
    /** With `code`, two screens that report the same failure remove only one note. */
    async esquecer({code}: {code?: Codigo | null} = {}): Promise<void> {
      if (!code) await gravar(ler()?.code, -1);
      else if (isSameId(code, ler()?.code)) await gravar(undefined, -1);
    },
    /** Call this only if none of the payments of this charge has succeeded. */
    esquecerTodos: (): Promise<void> => pagamentos.forget(String(boleto)),
    /** Call this before sending. The returned function is for a payment that has certainly failed. */
    async iniciar(): Promise<() => Promise<void>> {
      await gravar(ler()?.code, 1);
      return () => gravar(ler()?.code, -1);
    },
  };
}

export const querPagarDeNovo = (): Promise<boolean> =>
  new Promise(responder =>
    dialog.alert(
      'Atenção',
      'Talvez você já tenha feito este pagamento. Confira no app do seu banco. Deseja pagar mesmo assim?',
      [
        {text: 'Não', style: 'cancel', onPress: () => responder(false)},
        {text: 'Sim', onPress: () => responder(true)},
      ],
    ),
  );

/** Pay only if this gives true. `useQuerPagar` first asks the bank whether a NuPay payment has failed. */
export const querPagar = async (titulo: TituloPago): Promise<boolean> =>
  !(await pagamentoNoAparelho(titulo)).isAnotado() || querPagarDeNovo();
