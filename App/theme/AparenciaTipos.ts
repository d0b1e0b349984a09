/** The appearances that a student can choose. `default` uses the phone's setting. */
export const AparenciaTipos = {light: 1, dark: 2, default: 3} as const;
