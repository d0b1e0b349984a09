import {type Desfecho, type Envio, envioUnico} from '../../core/http/envioUnico';
import {isDecidido} from '../../core/http/isDecidido';
import type {ApiResponse} from '../../core/http/types';
import {motivoDaRecusa} from './recusa';

const isAceito = (answer: ApiResponse) => motivoDaRecusa(answer) === undefined;
const isRecusado = (answer: ApiResponse) => Boolean(motivoDaRecusa(answer)) || isDecidido(answer);

/**
 * Sends a booking, a change or a cancellation, which must not arrive twice. A refusal is recognised by its content,
 * because the server may send it with any HTTP status.
 */
export const enviarReserva = <T, Registro>(
  envio: Omit<Envio<T, Registro>, 'isAceito' | 'isRecusado'>,
): Promise<Desfecho<T, Registro>> => envioUnico({...envio, isAceito, isRecusado});
