export const BannersConheca = {
  EAD: {dsTitulo: 'Conheça o seu curso EAD', dsRota: 'ConhecaEadGradScreen'},
  POS_MEDICINA: {dsTitulo: 'Conheça sua Pós Médica', dsRota: 'AmbientacaoGenericaScreen'},
} as const;
