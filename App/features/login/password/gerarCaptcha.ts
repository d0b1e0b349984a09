// Without letters and digits that look alike.
const CARACTERES = 'ABCDEFGHJKMNPQRSTUVWXYZabcdefghjkmnpqrstuvwxyz23456789';
const TAMANHO = 5;

const sortear = () => CARACTERES[Math.floor(Math.random() * CARACTERES.length)];

/** A new code to type back. It keeps nobody out: it only asks whether the change is meant. */
export const gerarCaptcha = (): string => Array.from({length: TAMANHO}, sortear).join('');
