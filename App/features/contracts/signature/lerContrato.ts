import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {Codigo} from '@/api/types';

/** The PDF itself, or its id on the web page from which contracts are downloaded. */
export type Contrato = {base64: string} | {id: Codigo};

const CABECALHO = /^data:application\/pdf;base64,/i;

export async function lerContrato(api: Pick<AvaApiClient, 'getContratoNew'>): Promise<Contrato | undefined> {
  const {ok, data} = await api.getContratoNew();
  if (!ok || !data) return undefined;
  if (data.marelva !== true) {
    const id = data.id_contrato || data.ID_CONTRATO;
    return id ? {id} : undefined;
  }
  const base64 = String(data.base64 ?? '')
    .trim()
    .replace(CABECALHO, '');
  return base64 ? {base64} : undefined;
}
