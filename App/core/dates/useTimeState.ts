/*
 * Hands out one shared object, so its identity stays the same between renders.
 */
import {formatTime} from './formatTime';

const timeState = {formatTime};

export const useTimeState = () => timeState;
