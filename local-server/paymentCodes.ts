/**
 * Makes payment codes for a charge: `codigoPix` joins length-prefixed fields and ends them with a
 * checksum, and `linhaDigitavel` lays out a typed line from the charge number and amount.
 */
function crc16(text: string): string {
  let crc = 0xffff;
  for (const byte of Buffer.from(text)) {
    crc ^= byte << 8;
    // The mask keeps the register at 16 bits, since JavaScript shifts work on 32.
    for (let bit = 0; bit < 8; bit++) crc = (crc & 0x8000 ? (crc << 1) ^ 0x1021 : crc << 1) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

/**
 * The length takes two digits: `field('00', '01')` gives `000201`.
 */
const field = (id: string, value: string) => `${id}${String(value.length).padStart(2, '0')}${value}`;

export function codigoPix(valor: number, boleto: unknown): string {
  const conta = field('00', 'br.gov.bcb.pix') + field('25', `pix.drovenalia.example/v2/cobv/${boleto}`);
  const code = [
    field('00', '01'),
    field('26', conta),
    field('52', '0000'),
    field('53', '986'),
    field('54', valor.toFixed(2)),
    field('58', 'BR'),
    field('59', 'DROVENALIA'),
    field('60', 'CURITIBA'),
    field('62', field('05', `COB${boleto}`)),
    '6304',
  ].join('');
  // The checksum also covers `6304`, its own id and length, so that must already be in `code`.
  return code + crc16(code);
}

export function linhaDigitavel(boleto: unknown, valor = 0): string {
  // Always ten digits: 8101 becomes `0000008101`, and a longer number keeps its last ten.
  const numero = String(boleto).padStart(10, '0').slice(-10);
  const centavos = String(Math.round(valor * 100)).padStart(14, '0');
  return `03399.${numero.slice(0, 5)} ${numero.slice(5)}.000012 34567.801019 1 ${centavos}`;
}
