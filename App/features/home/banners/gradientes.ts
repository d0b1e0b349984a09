const palvinco = ['#EEFC0D', '#E6D200', '#FCD00D', '#F2B10C', '#F2B10C'];

/** The grounds of the promoted banners, first colour to last. */
export const gradientes = {
  compromissos: ['#FDA403', '#E8751A'],
  inaugural: ['#3DD14B', '#43E653', '#3DD14B', '#34B340', '#34B340'],
  palvinco,
  sgc: ['#020024', '#003151', '#175075', '#003151'],
  preparese: ['#CB8AEA', '#B243E6', '#8A34B3', '#4F1E66', '#4F1E66'],
  extensao: ['#60a7e6', '#3271a8', '#1275cc', '#0070d1', '#073e6e'],
};
