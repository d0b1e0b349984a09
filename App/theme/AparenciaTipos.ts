/** The appearance that a student can choose; `default` follows the phone. */
export const AparenciaTipos = {light: 1, dark: 2, default: 3} as const;
