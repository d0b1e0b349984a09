import {isDecided} from '@/core/http/isDecided';
import {type Outcome, sendOnce, type Submission} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {motivoDaRecusa} from './recusa';

const isAceito = (answer: ApiResponse) => motivoDaRecusa(answer) === undefined;
const isRecusado = (answer: ApiResponse) => Boolean(motivoDaRecusa(answer)) || isDecided(answer);

/** A refusal may come with any HTTP status, so its content counts too. */
export const enviarReserva = <T, Registro>(
  envio: Omit<Submission<T, Registro>, 'isAccepted' | 'isRefused'>,
): Promise<Outcome<T, Registro>> => sendOnce({...envio, isAccepted: isAceito, isRefused: isRecusado});
