import {AparenciaTipos} from './AparenciaTipos';
import {Colors} from './Colors';

export type TemaCores = typeof Colors.light & {isDarkMode: boolean};

const light: TemaCores = {...Colors.light, isDarkMode: false};
const dark: TemaCores = {...Colors.dark, isDarkMode: true};

/** Light until the stored choice has been read. */
export const colorScheme = (appearance: number | null) => (appearance === AparenciaTipos.dark ? dark : light);
