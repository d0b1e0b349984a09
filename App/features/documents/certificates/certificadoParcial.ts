/*
 * Turns certificates and passed subjects into options for a menu, and the chosen option into the
 * address of the page that issues the certificate. The profile steers both steps: it decides what
 * the options stand for, which page is opened and whether the choice goes into the address. An
 * option's `value` must therefore suit the parameter that `enderecoDoCertificado` fills for the
 * same profile.
 */
import type {CertificadoParcial} from '@/api/main/lyceum/conclusaoTypes';
import type {DisciplinaHistorico} from '@/api/main/lyceum/notasTypes';
import {type Address, path, raw} from '@/core/http/path';
import {perfilEnum} from '@/core/profile/perfilEnum';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * `raw` keeps the slashes of this fixed part as they are, while plain values put into `path` are
 * encoded.
 */
const pasta = raw(`${EnvironmentConfig.baseSistemasEadURL}/lyceump/moodle/certificado`);

const {alunoEAD, alunoHibrido, alunoPosHibrido, alunoPos, alunoTecnico, alunoProfissionalizante} = perfilEnum;
/**
 * These profiles get 'certificadoParcial.php'; the others get the V2 page.
 */
const DA_PAGINA_ANTIGA: readonly string[] = [alunoEAD, alunoHibrido, alunoPosHibrido];

export interface Opcao {
  label: string;
  value: string;
}

/** The server sends the number of a certificate in one of these fields. */
const numeracoes = {ano: 'º Ano', pos: 'º Módulo', nrCertificacao: 'º Certificado'};
type Numeracao = keyof typeof numeracoes;

export const ehPosGraduacao = (perfil: string) => perfil === alunoPosHibrido || perfil === alunoPos;
export const ehProfissionalizante = (perfil: string) => perfil === alunoProfissionalizante;

/**
 * Takes the first field with a number, the preferred one before the rest; a zero counts as
 * missing. With {pos: 2, nrCertificacao: 3}, 'ano' as preference finds no year and gives '2º
 * Módulo', while 'nrCertificacao' gives '3º Certificado'. Without a number there is no option.
 */
function numerado(certificado: CertificadoParcial, preferida: Numeracao): Opcao[] {
  const campos: Numeracao[] = [preferida, 'ano', 'pos', 'nrCertificacao'];
  const campo = campos.find(nome => certificado[nome]);
  return campo
    ? [{label: `${certificado[campo]}${numeracoes[campo]}`, value: String(certificado[campo])}]
    : [];
}

/**
 * The code becomes the value because the address needs it, so a subject without a code is left
 * out. One without a name shows its code as label.
 */
const aprovadas = (historico: readonly DisciplinaHistorico[]): Opcao[] =>
  historico.flatMap(({situacao_hist, nome, disciplina}) =>
    disciplina && String(situacao_hist).toLowerCase() === 'aprovado'
      ? [{label: String(nome || disciplina), value: String(disciplina)}]
      : [],
  );

export function opcoesDe(
  perfil: string,
  certificados: readonly CertificadoParcial[],
  historico: readonly DisciplinaHistorico[],
): Opcao[] {
  // Holds for post-graduates too: passed subjects alone offer nothing without a certificate.
  if (!certificados.length) return [];
  if (ehPosGraduacao(perfil)) return aprovadas(historico);
  const porCertificado = perfil === alunoTecnico || ehProfissionalizante(perfil);
  return certificados.flatMap(certificado =>
    numerado(certificado, porCertificado ? 'nrCertificacao' : 'ano'),
  );
}

interface Pedido {
  perfil: string;
  cdUsuario: string;
  token: string;
  /** The `value` of the chosen option. */
  escolha: string;
}

/** Contains the student's token, so it must never be written to a log or an event. */
export function enderecoDoCertificado({perfil, cdUsuario, token, escolha}: Pedido): Address {
  const pagina = raw(
    DA_PAGINA_ANTIGA.includes(perfil) ? 'certificadoParcial.php' : 'certificadoParcialV2.php',
  );
  const endereco = path`${pasta}/${pagina}?aluno=${cdUsuario}&token=${token}`;
  // The choice is a subject's code here, as in '&certificados=1&disciplina=DIDAT'.
  if (perfil === alunoPos) return path`${endereco}&certificados=1&disciplina=${escolha}`;
  // The choice is the certificate's number here, so the value '1' gives '&certificados=1'. For the
  // remaining profiles the address doesn't carry the choice.
  if (ehProfissionalizante(perfil)) return path`${endereco}&certificados=${escolha}`;
  return endereco;
}
