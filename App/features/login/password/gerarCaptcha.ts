// Without those that look alike, such as O and 0.
const CARACTERES = 'ABCDEFGHJKMNPQRSTUVWXYZabcdefghjkmnpqrstuvwxyz23456789';
const TAMANHO = 5;

const sortear = () => CARACTERES[Math.floor(Math.random() * CARACTERES.length)];

/** Doesn't keep out programs, but makes sure that the student really means to change the password. */
export const gerarCaptcha = (): string => Array.from({length: TAMANHO}, sortear).join('');
