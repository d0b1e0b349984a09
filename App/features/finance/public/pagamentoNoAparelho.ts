import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import type {Codigo} from '../../../api/types';
import {dialog} from '../../../core/platform/dialog';
import {keptForStudent} from '../../../core/session/keptForStudent';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';

/** A charge, by whichever of its numbers it is paid. */
export type TituloPago = Pick<Cobranca, 'boleto' | 'marelva'>;

interface Pagamento {
  /** By which the bank tells how a payment by NuPay stands. */
  code?: Codigo;
  /** Payments of the same charge that may stand, where the student has paid again. */
  quantos?: number;
}

const UM_DIA = 24 * 60 * 60 * 1000;
const doAluno = keptForStudent<Pagamento>('pagamentos', 60 * UM_DIA);

/**
 * The student's payment of a charge, from the moment it goes out, also when its answer got lost. The university's lists
 * learn of it late, and call the charge open until then; only a payment that was told as failed is forgotten.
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
    /** Whether the last payment was noted so long ago. */
    isAnotadoHa: (milliseconds: number): boolean => Date.now() > (ler()?.at ?? Infinity) + milliseconds,
    /** By which the bank tells of one by NuPay, however long ago it was. */
    codigo: (): Codigo | undefined => ler()?.code,
    /** The one that the bank can still tell of; no longer after a day, or nobody could pay by NuPay again. */
    emCurso(): Pagamento | undefined {
      const {code, at = 0} = ler() ?? {};
      return code && Date.now() < at + UM_DIA ? {code} : undefined;
    },
    /** Tells more of the payment that was noted last. */
    anotar: ({code}: Pick<Pagamento, 'code'> = {}): Promise<void> => gravar(code, ler() ? 0 : 1),
    /**
     * A payment has failed; another one of the same charge may stand. One by NuPay is named by its code, and counts only
     * once, though two screens hear of it.
     */
    async esquecer({code}: {code?: Codigo | null} = {}): Promise<void> {
      if (!code) await gravar(ler()?.code, -1);
      else if (mesmoCodigo(code, ler()?.code)) await gravar(undefined, -1);
    },
    /** None of the payments of this charge stands. */
    esquecerTodos: (): Promise<void> => pagamentos.forget(String(boleto)),
    /** Notes a payment that begins. What it gives takes this note back, and no other. */
    async iniciar(): Promise<() => Promise<void>> {
      await gravar(ler()?.code, 1);
      return () => gravar(ler()?.code, -1);
    },
  };
}

/** Asks a student who may have paid already. */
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
 * Every way to pay a charge asks this first, that of a signed-in student through `useQuerPagar`: true at once, unless the
 * phone knows of a payment.
 */
export const querPagar = async (titulo: TituloPago): Promise<boolean> =>
  !(await pagamentoNoAparelho(titulo)).isAnotado() || querPagarDeNovo();
