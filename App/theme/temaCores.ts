import {AparenciaTipos} from './AparenciaTipos';
import {Colors} from './Colors';

export type TemaCores = typeof Colors.light & {isDarkMode: boolean};

const light: TemaCores = {...Colors.light, isDarkMode: false};
const dark: TemaCores = {...Colors.dark, isDarkMode: true};

/** The scheme of an applied appearance: light until one is known. */
export const temaCores = (aparencia: number | null) => (aparencia === AparenciaTipos.dark ? dark : light);
