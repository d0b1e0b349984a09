/**
 * Defines the playback speeds on offer, slowest first, with normal speed as a shared object that
 * also serves as the initial choice.
 */
export interface OpcaoVelocidade {
  label: string;
  value: number;
}

export const velocidadeNormal: OpcaoVelocidade = {label: 'Normal', value: 1};

export const velocidades: OpcaoVelocidade[] = [
  {label: '0.25x', value: 0.25},
  {label: '0.5x', value: 0.5},
  {label: '0.75x', value: 0.75},
  velocidadeNormal,
  {label: '1.25x', value: 1.25},
  {label: '1.5x', value: 1.5},
  {label: '1.75x', value: 1.75},
  {label: '2x', value: 2},
];
