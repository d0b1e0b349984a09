/** `default` uses the phone's setting. */
export const AparenciaTipos = {light: 1, dark: 2, default: 3} as const;
