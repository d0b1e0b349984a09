import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {dialog} from '@/core/platform/dialog';
import {keptForStudent} from '@/core/session/keptForStudent';
import {isSameId} from '@/core/texts/isSameId';

/** The numbers that identify a charge. A payment of the charge may be noted on the phone under either of them. */
export type TituloPago = Pick<Cobranca, 'boleto' | 'marelva'>;

interface Pagamento {
  /** The bank's code of the payment, if the student paid with NuPay. The bank can be asked for its status with it. */
  code?: Codigo;
  /** How many payments of this charge may have succeeded. More than one if the student has decided to pay again. */
  quantos?: number;
}

const UM_DIA = 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<Pagamento>('pagamentos', 60 * UM_DIA);

/**
 * Gives functions that store, read and delete notes on the phone about the payments of a charge. With these notes the
 * app can warn before a second payment, because the university's lists still show the charge as open for a while
 * after a payment.
 *
 * 1. A payment is noted before it is sent, so that the note exists even if the answer is lost.
 * 2. The note is removed only if the payment has certainly failed.
 */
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
    /** Whether the last payment was noted at least this long ago. */
    isAnotadoHa: (milliseconds: number): boolean => Date.now() > (ler()?.at ?? Infinity) + milliseconds,
    /** The bank's code of the NuPay payment, even if the payment is too old to count as running. */
    codigo: (): Codigo | undefined => ler()?.code,
    /**
     * The NuPay payment that may still be running. After a day it no longer counts, because otherwise a payment whose
     * end the bank never reports would block NuPay for this charge for good.
     */
    emCurso(): Pagamento | undefined {
      const {code, at = 0} = ler() ?? {};
      return code && Date.now() < at + UM_DIA ? {code} : undefined;
    },
    /**
     * Stores the bank's code with the latest payment noted, and notes a payment if there is none yet. Without a code
     * it removes the stored code.
     */
    anotar: ({code}: Pick<Pagamento, 'code'> = {}): Promise<void> => gravar(code, ler() ? 0 : 1),
    /**
     * Removes the note of one payment that has failed. Notes of other payments of the same charge stay. With a code
     * it removes only the note of the NuPay payment with that code. So if two screens report the same failure, only
     * one note is removed.
     */
    async esquecer({code}: {code?: Codigo | null} = {}): Promise<void> {
      if (!code) await gravar(ler()?.code, -1);
      else if (isSameId(code, ler()?.code)) await gravar(undefined, -1);
    },
    /** Removes the notes of all payments of this charge. Call this only if none of these payments has succeeded. */
    esquecerTodos: (): Promise<void> => pagamentos.forget(String(boleto)),
    /** Notes a payment that is about to be sent. Gives a function that removes only the note of this payment. */
    async iniciar(): Promise<() => Promise<void>> {
      await gravar(ler()?.code, 1);
      return () => gravar(ler()?.code, -1);
    },
  };
}

/** Warns the student that they may have paid already, and asks whether to pay all the same. */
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

/**
 * Call this before every payment of a charge, and pay only if it gives true. If the phone has a payment noted for the
 * charge, it first asks the student whether to pay all the same. Screens of a signed-in student call it through
 * `useQuerPagar`.
 */
export const querPagar = async (titulo: TituloPago): Promise<boolean> =>
  !(await pagamentoNoAparelho(titulo)).isAnotado() || querPagarDeNovo();
