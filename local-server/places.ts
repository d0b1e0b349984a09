/**
 * Maps codes to the names of countries, and of cities grouped under the letters of their state.
 */
export const PAISES: Record<string, string> = {10: 'Argentina', 90: 'Brasil', 158: 'Portugal'};

export const MUNICIPIOS: Record<string, Record<string, string>> = {
  MG: {3106200: 'Belo Horizonte', 3170206: 'Uberlândia'},
  PR: {4106902: 'Curitiba', 4113700: 'Londrina', 4115200: 'Maringá'},
  RJ: {3304557: 'Rio de Janeiro'},
  SP: {3509502: 'Campinas', 3550308: 'São Paulo'},
};
