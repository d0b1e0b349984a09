/*
 * Prepares what a download sends and the name it is saved under, both from the document's own
 * description.
 */
import type {Declaracao} from './catalogo';
import type {Campos, Opcao} from './opcoes';

export function camposDe({campos = []}: Declaracao, valores: Campos): Campos {
  // Keeps the document's order. An empty string or zero is still sent; only null and undefined are
  // left out.
  const enviados = campos.filter(nome => valores[nome] !== undefined && valores[nome] !== null);
  return Object.fromEntries(enviados.map(nome => [nome, valores[nome]]));
}

/**
 * Option 2024, separator "_" and all spaces replaced give
 * `2024_Declaração_de_Rendimentos_Pagos.pdf`.
 */
export const nomeDoArquivo = ({documento, separador = '', brancos}: Declaracao, opcao?: Opcao): string =>
  `${opcao?.prefixo ?? ''}${separador}${documento.replace(brancos ?? ' ', '_')}.pdf`;
