/** The server enforces these limits, not the app. */
export const DUAS_VEZES =
  'Depois de gerar o agendamento, caso precise desistir, o cancelamento ou alteração do agendamento poderá ser feito apenas duas vezes, até 23h59, do dia anterior ao dia agendado.';
